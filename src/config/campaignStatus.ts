/** How far a store has come with a task of a campaign. */
export const STORE_TASK = { OPEN: 1, COMPLETED: 2, OVERDUE: 3 } as const;

/** In the order in which a list's chips show them. */
export const storeTaskStatuses = [
  { value: STORE_TASK.OPEN, name: 'Chưa hoàn thành', color: '#f99930' },
  { value: STORE_TASK.COMPLETED, name: 'Hoàn thành', color: '#03c13f' },
  { value: STORE_TASK.OVERDUE, name: 'Quá hạn', color: '#E5484D' },
] as const;

export type StoreTaskStatus = (typeof storeTaskStatuses)[number];

/** Services give it as a number or as a text. */
export const storeTaskStatusOf = (wanted: number | string | null | undefined) =>
  storeTaskStatuses.find(({ value }) => value === Number(wanted));
