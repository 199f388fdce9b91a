/** Blank criteria that an inspector of a new store's tasks may fill in; the service knows none of their ids. */
export const NSO_QAQC_CUSTOM = Array.from({ length: 10 }, (_, index) => ({
  category_id: -1,
  db_id: -1 - index,
  name: '',
  storeQualityControlCategory: { name: 'Bổ sung' },
}));
