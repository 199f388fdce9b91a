import type { GraphQuery } from '@/data/graphql/useGraphQuery';
import { givenRows, type Rows } from '@/store/lists/givenRows';

import { idOf, type ListSource, type RowKey } from './ListSource';

/** Lets a `PagedList` draw rows that came whole, in one answer with other things. */
export function listOfQuery<Row>(
  { data, isLoading, error, reload }: GraphQuery<unknown>,
  rows: Rows<Row>,
  keyOf = idOf as (row: Row) => RowKey,
): ListSource<Row> {
  const kind = data ? 'refresh' : 'first';
  return {
    rows: givenRows(rows),
    keyOf,
    loading: isLoading ? kind : null,
    failure: error ? { of: kind, error } : null,
    isLoaded: Boolean(data),
    isWhole: true,
    loadNext: () => {},
    refresh: reload,
    renew: reload,
    retry: reload,
  };
}
