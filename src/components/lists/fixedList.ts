import { idOf, type ListSource, type RowKey } from './ListSource';

/** Rows that are simply there, for what else draws those of a service. */
export const fixedList = <Row>(
  rows: readonly Row[],
  keyOf = idOf as (row: Row) => RowKey,
): ListSource<Row> => ({
  rows,
  keyOf,
  loading: null,
  failure: null,
  isLoaded: true,
  isWhole: true,
  loadNext: () => {},
  refresh: () => {},
  retry: () => {},
});
