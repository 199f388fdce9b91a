/** What the favourites editor can do with an entry. */
export const STATUS_MODULE_HOME = {
  STATUS_ADDED: 'added',
  STATUS_NOT_ADD: 'notAdded',
  STATUS_DELETE: 'delete',
} as const;

export type ModuleStatus = (typeof STATUS_MODULE_HOME)[keyof typeof STATUS_MODULE_HOME];
