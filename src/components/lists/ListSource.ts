export type RowKey = string | number | null | undefined;

/** What `PagedList` draws: rows that arrive page by page, wherever they come from. */
export interface ListSource<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => RowKey;
  /** The one request under way: of a list without rows, of a list that is renewed, or of a further page. */
  loading: 'first' | 'refresh' | 'next' | null;
  /** The last request of that kind failed. */
  failure: { of: 'first' | 'refresh' | 'next'; error: unknown } | null;
  /** The first page has arrived, so a list without rows is an empty one. */
  isLoaded: boolean;
  /** There is no further page. */
  isWhole: boolean;
  /**
   * Asks for the next page, if there is one and nothing else is under way; for several at once where their rows are
   * looked through.
   */
  loadNext: (pages?: number) => void;
  /** Starts again from the first page; the rows stay until it arrives. */
  refresh: () => void;
  /** Loads again unasked: because of news, or after a while away. Unlike a `refresh`, it leaves the employee's ticks alone. */
  renew?: () => void;
  /** Repeats the request that failed. */
  retry: () => void;
}

/** The id that the services give a record. */
export const idOf = (row: { db_id?: RowKey; id?: RowKey }): RowKey => row.db_id ?? row.id;
