import type { ListSource, RowKey } from './ListSource';

/** The place of a page: its number, and the service's own mark where it gives one. */
interface Place {
  page: number;
  cursor?: string;
}

export interface Load extends Place {
  kind: NonNullable<ListSource<unknown>['loading']>;
  /** How many pages are asked for at once. */
  pages?: number;
  /** Goes on until all rows that are listed can be there again, as some of them are ticked. */
  keepsRows?: boolean;
}

export interface PagedState<Row> {
  question: string;
  rows: readonly Row[];
  /** The same as the service sent them: without what has changed since. */
  listed: readonly Row[];
  /** The pages so far of a list that loads whole. */
  collected: readonly Row[];
  /** Grows whenever the employee wants other rows, or the same anew. */
  edition: number;
  isLoaded: boolean;
  /** The page to ask for next; none after the last. */
  next: Place | null;
  /** The one request under way. */
  load: Load | null;
  /** The kind of the last request, if it failed, and what a retry asks for: of a list that is out of date, its first page. */
  failed: { of: Load['kind']; load: Load; error: unknown } | null;
}

export interface PageRules<Row> {
  limit: number;
  keyOf: (row: Row) => RowKey;
  isShown?: (row: Row) => boolean;
  loadAll: boolean | 'in sight';
}

export interface PageAnswer<Row> {
  rows: readonly Row[];
  /** How many records the service sent, empty ones among them. */
  length: number;
  cursor?: string;
}

/** A list before its first page. Without a question there is nothing to load. */
export const opened = <Row>(question: string, edition: number): PagedState<Row> => ({
  question,
  rows: [],
  listed: [],
  collected: [],
  edition,
  isLoaded: false,
  next: null,
  load: question ? { kind: 'first', page: 1 } : null,
  failed: null,
});

export const restarted = <Row>(state: PagedState<Row>, keepsRows = false): PagedState<Row> => ({
  ...state,
  collected: [],
  load: state.question ? { kind: state.isLoaded ? 'refresh' : 'first', page: 1, keepsRows } : null,
  failed: null,
});

export const movedOn = <Row>(state: PagedState<Row>, pages?: number): PagedState<Row> =>
  !state.next || state.load || state.failed?.of === 'next'
    ? state
    : { ...state, load: { ...state.next, kind: 'next', pages } };

export function retried<Row>(state: PagedState<Row>): PagedState<Row> {
  if (!state.failed) return state;
  const { load } = state.failed;
  const mended = { ...state, failed: null };
  return load.kind === 'next' ? movedOn(mended) : { ...mended, load: { ...load } };
}

export const failedWith =
  (load: Load, error: unknown) =>
  <Row>(state: PagedState<Row>): PagedState<Row> =>
    state.load === load
      ? { ...state, load: null, failed: { of: load.kind, load: state.failed?.load ?? load, error } }
      : state;

/** Rows move to a later page when new ones arrive above them; such a row is not listed twice. */
function newRows<Row>(held: readonly Row[], page: readonly Row[], keyOf: PageRules<Row>['keyOf']) {
  const known = new Set(held.map(keyOf));
  return page.filter((row) => {
    const key = keyOf(row);
    if (key == null) return true;
    const isNew = !known.has(key);
    known.add(key);
    return isNew;
  });
}

export const received =
  <Row>(
    load: Load,
    answers: readonly PageAnswer<Row>[],
    { limit, keyOf, isShown, loadAll }: PageRules<Row>,
  ) =>
  (state: PagedState<Row>): PagedState<Row> => {
    // The list may have been told to load again just before this answer came.
    if (state.load !== load) return state;
    const before = load.kind === 'next' ? state.rows : state.collected;
    const fresh = newRows(
      before,
      answers.flatMap((answer) => answer.rows),
      keyOf,
    );
    const rows = [...before, ...fresh];
    const isLast = answers.some(({ length }) => length < limit);
    const next = isLast ? null : { page: load.page + answers.length, cursor: answers.at(-1)?.cursor };
    // A service that sends the same page again and again would keep a list loading for ever.
    const isAskedAgain = load.page * limit <= before.length;
    const canGoOn = next !== null && (fresh.length > 0 || isAskedAgain);

    // New rows may have pushed the last ones to the page after.
    const isShort = load.keepsRows && rows.length <= state.rows.length;
    if ((loadAll || isShort) && canGoOn) {
      const isInSight = loadAll === 'in sight' && load.kind === 'first';
      const shown = isInSight ? rows : state.rows;
      return { ...state, rows: shown, collected: rows, load: { ...load, ...next } };
    }
    return {
      ...state,
      rows,
      listed: load.kind === 'next' ? [...state.listed, ...fresh] : rows,
      collected: [],
      isLoaded: true,
      next,
      // Rows that are not drawn leave the end of the list where it was: nothing else would load on.
      load: canGoOn && !fresh.some((row) => !isShown || isShown(row)) ? { ...next, kind: 'next' } : null,
      // A further page doesn't make up for a renewal that failed.
      failed: load.kind === 'next' ? state.failed : null,
    };
  };

export const withRows =
  <Row>(change: (rows: readonly Row[]) => readonly Row[], { limit }: PageRules<Row>) =>
  (state: PagedState<Row>): PagedState<Row> => {
    const rows = change(state.rows);
    // When rows have gone, those of the next page have moved up into this one. What has changed may have gone, too: a
    // request that is approved no longer waits.
    const listed = new Set(state.listed);
    const page = Math.floor(rows.filter((row) => listed.has(row)).length / limit) + 1;
    const next = state.next && { ...state.next, page: Math.min(state.next.page, page) };
    // The pages so far of a list that loads whole don't know of the change: a retry asks for them again.
    const failed = state.failed && {
      ...state.failed,
      load: { ...state.failed.load, page: 1, cursor: undefined },
    };
    const changed = { ...state, rows, next, collected: [], failed };
    // The answer under way may not know of the change yet: ask again.
    if (state.load && state.load.kind !== 'next') return restarted(changed, state.load.keepsRows);
    return state.load || rows.length === 0 ? movedOn({ ...changed, load: null }) : changed;
  };
