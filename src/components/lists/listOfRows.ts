import type { ListSource, RowKey } from './ListSource';

const nothing = () => {};

/** Lets a picker or a `PagedList` draw rows that are simply there. */
export const listOfRows = <Row>(rows: readonly Row[], keyOf: (row: Row) => RowKey): ListSource<Row> => ({
  rows,
  keyOf,
  loading: null,
  failure: null,
  isLoaded: true,
  isWhole: true,
  loadNext: nothing,
  refresh: nothing,
  retry: nothing,
});
