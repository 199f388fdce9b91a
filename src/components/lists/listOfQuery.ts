import type { GraphQuery } from '@/data/graphql/useGraphQuery';

import { idOf, type ListSource, type RowKey } from './ListSource';

type Rows<Row> = readonly (Row | null | undefined)[] | null | undefined;

const isThere = <Row>(row: Row | null | undefined): row is Row => row != null;

/** Lets a `PagedList` draw rows that came whole, in one answer with other things. */
export function listOfQuery<Row>(
  { data, isLoading, error, reload }: GraphQuery<unknown>,
  rows: Rows<Row>,
  keyOf = idOf as (row: Row) => RowKey,
): ListSource<Row> {
  const kind = data ? 'refresh' : 'first';
  return {
    // The same list as long as the answer is the same: lists draw anew what has changed.
    rows: rows?.every(isThere) ? rows : (rows ?? []).filter(isThere),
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
