/** Where a visitor is, as the service knows it. */
export const VISITOR_STATUS = { CHECKED_IN: 'Checked_In', CHECKED_OUT: 'Checked_Out' } as const;

export const DATA_FILTER_VISITOR = [
  { title: 'Tất cả', key: null },
  { title: 'Đã vào', key: VISITOR_STATUS.CHECKED_IN },
  { title: 'Đã ra', key: VISITOR_STATUS.CHECKED_OUT },
] as const;
