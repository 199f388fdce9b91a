import { useEffect, useEffectEvent, useState } from 'react';

import { idOf, type ListSource, type RowKey } from './ListSource';

export type Rows<Row> = readonly (Row | null | undefined)[] | null | undefined;

/** Plain rows, or a REST service's answer with its cursor for the page after. */
export type Page<Row> = Rows<Row> | { records?: Rows<Row>; pagination?: { next?: string | null } };

export interface PagedListOptions<Row, Variables extends object> {
  /** Asks the service for one page. The cursor is the one that came with the page before. */
  loadPage: (variables: Variables & { page: number; limit: number }, cursor?: string) => Promise<Page<Row>>;
  /** What the list is asked for: store, filter, search. When it changes, the list starts again. */
  variables?: Variables;
  /** Rows a page; a shorter page is the last one. */
  limit?: number;
  keyOf?: (row: Row) => RowKey;
  /** Rows for which this says false are not drawn. */
  isShown?: (row: Row) => boolean;
  /** Load page after page until the list is whole, without waiting for the finger. */
  loadAll?: boolean;
  /** Ask for nothing yet, for example before a search text is typed. */
  skip?: boolean;
}

interface Load {
  kind: 'first' | 'refresh' | 'next';
  page: number;
  cursor?: string;
}

interface Held<Row> {
  question: string;
  rows: readonly Row[];
  /** Grows whenever the rows are replaced by those of a new first page. */
  edition: number;
  isLoaded: boolean;
  /** What to ask for next; none after the last page. */
  next: Load | null;
  /** The request under way. */
  load: Load | null;
  failed: { load: Load; error: unknown } | null;
}

export interface PagedSource<Row> extends ListSource<Row> {
  /** Changes whenever the list starts again: ticks on its rows end there. */
  edition: number;
  /** Takes over what an action changed in a row. */
  changeRow: (key: RowKey, changes: Partial<Row>) => void;
  removeRow: (key: RowKey) => void;
  /** For changes to all rows, or a new row on top. */
  setRows: (change: (rows: readonly Row[]) => readonly Row[]) => void;
}

const FIRST: Load = { kind: 'first', page: 1 };

const opened = <Row>(question: string, edition: number): Held<Row> => ({
  question,
  rows: [],
  edition,
  isLoaded: false,
  next: null,
  load: question ? { ...FIRST } : null,
  failed: null,
});

function readPage<Row>(answer: Page<Row>) {
  const isPlain = (page: Page<Row>): page is Rows<Row> => !page || Array.isArray(page);
  const { records, pagination } = isPlain(answer) ? { records: answer } : (answer ?? {});
  const rows = (records ?? []).filter((row): row is Row => row != null);
  return { rows, length: records?.length ?? 0, cursor: pagination?.next ?? undefined };
}

/** Rows move to a later page when new ones arrive above them; such a row is not listed twice. */
function appendRows<Row>(held: readonly Row[], more: readonly Row[], keyOf: (row: Row) => RowKey) {
  const known = new Set(held.map(keyOf));
  const fresh = more.filter((row) => {
    const key = keyOf(row);
    if (key == null) return true;
    const isNew = !known.has(key);
    known.add(key);
    return isNew;
  });
  return [...held, ...fresh];
}

/**
 * A list that a service sends page by page.
 *
 * One request is under way at a time. A refresh, or a change of the variables, overtakes it: its answer is
 * dropped. The page moves on only after a success, and a failure keeps the rows.
 */
export function usePagedList<Row, Variables extends object = object>({
  loadPage,
  variables = {} as Variables,
  limit = 20,
  keyOf = idOf as (row: Row) => RowKey,
  isShown,
  loadAll = false,
  skip = false,
}: PagedListOptions<Row, Variables>): PagedSource<Row> {
  const question = skip ? '' : JSON.stringify(variables);
  const [held, setHeld] = useState(() => opened<Row>(question, 0));
  if (held.question !== question) setHeld(opened(question, held.edition + 1));

  const request = useEffectEvent(({ page, cursor }: Load) =>
    loadPage({ ...variables, page, limit }, cursor).then(readPage),
  );

  const receive = useEffectEvent(
    (load: Load, { rows: page, length, cursor }: ReturnType<typeof readPage<Row>>) =>
      setHeld((last) => {
        const before = load.kind === 'next' ? last.rows : [];
        const rows = appendRows(before, page, keyOf);
        const next: Load | null = length < limit ? null : { kind: 'next', page: load.page + 1, cursor };
        // Rows that are not drawn leave the end of the list where it was, so nothing else would load on.
        const fresh = rows.slice(before.length);
        const goesOn = fresh.length > 0 && (loadAll || (isShown && !fresh.some(isShown)));
        return {
          ...last,
          rows,
          edition: load.kind === 'next' ? last.edition : last.edition + 1,
          isLoaded: true,
          next,
          load: goesOn ? next : null,
          failed: null,
        };
      }),
  );

  const { load } = held;
  useEffect(() => {
    if (!load) return;
    let isOvertaken = false;
    request(load).then(
      (page) => !isOvertaken && receive(load, page),
      (error: unknown) =>
        !isOvertaken && setHeld((last) => ({ ...last, load: null, failed: { load, error } })),
    );
    return () => {
      isOvertaken = true;
    };
  }, [load]);

  const setRows: PagedSource<Row>['setRows'] = (change) =>
    setHeld((last) => {
      const rows = change(last.rows);
      // When rows have gone, those of the next page have moved up into this one.
      const page = Math.floor(rows.length / limit) + 1;
      const next = last.next && { ...last.next, page: Math.min(last.next.page, page) };
      // The answer under way may not know of the change yet: ask again.
      const load = last.load?.kind === 'next' ? next : last.load && { ...last.load };
      return { ...last, rows, next, load: load ?? (rows.length === 0 ? next : null) };
    });

  return {
    rows: isShown ? held.rows.filter(isShown) : held.rows,
    keyOf,
    edition: held.edition,
    isLoaded: held.isLoaded,
    isWhole: held.isLoaded && !held.next,
    loading: held.load?.kind ?? null,
    failure: held.failed && { of: held.failed.load.kind, error: held.failed.error },
    loadNext: () =>
      setHeld((last) =>
        !last.next || last.load || last.failed?.load.kind === 'next'
          ? last
          : { ...last, load: last.next, failed: null },
      ),
    refresh: () =>
      setHeld((last) =>
        last.question
          ? { ...last, load: { ...FIRST, kind: last.isLoaded ? 'refresh' : 'first' }, failed: null }
          : last,
      ),
    retry: () =>
      setHeld((last) => (last.failed ? { ...last, load: { ...last.failed.load }, failed: null } : last)),
    setRows,
    changeRow: (key, changes) =>
      setRows((rows) => rows.map((row) => (keyOf(row) === key ? { ...row, ...changes } : row))),
    removeRow: (key) => setRows((rows) => rows.filter((row) => keyOf(row) !== key)),
  };
}
