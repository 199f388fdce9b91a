/** Whether a filter leaves out anything: without a choice each of its fields is empty. */
export const isFilterSet = (filter: object) =>
  Object.values(filter).some((choice: unknown) =>
    Array.isArray(choice) ? choice.length > 0 : Boolean(choice),
  );
