import { useEffect, useEffectEvent, useState } from 'react';

import { useCutOff } from '@/data/useCutOff';
import { useHasChosen } from '@/navigation/useReturn';
import { givenRows, type Rows } from '@/store/lists/givenRows';

import { idOf, type ListSource, type RowKey } from './ListSource';
import {
  failedWith,
  movedOn,
  opened,
  received,
  restarted,
  retried,
  withRows,
  type Load,
  type PageAnswer,
} from './pagedState';

/**
 * Plain rows, or a REST service's answer with its cursor for the page after. What else it says of the list, such as
 * a total, goes into `beside`.
 */
export type Page<Row, Beside = unknown> =
  Rows<Row> | { records?: Rows<Row>; pagination?: { next?: string | null }; beside?: Beside };

export interface PagedListOptions<Row, Variables extends object = object, Beside = unknown> {
  /** Asks the service for one page. The cursor is the one that came with the page before. */
  loadPage: (
    variables: Variables & { page: number; limit: number },
    cursor?: string,
  ) => Promise<Page<Row, Beside>>;
  /** What the list is asked for: store, filter, search. When it changes, the list starts again. */
  variables?: Variables;
  /** Rows a page; a shorter page is the last one. */
  limit?: number;
  keyOf?: (row: Row) => RowKey;
  /** Rows for which this says false are not drawn. */
  isShown?: (row: Row) => boolean;
  /**
   * For lists that are searched or sorted on the phone: no row is shown before the last page has arrived, unless they
   * load "in sight".
   */
  loadAll?: boolean | 'in sight';
  /** Ask for nothing yet, for example before a search text is typed. */
  skip?: boolean;
}

export interface PagedSource<Row, Beside = unknown> extends ListSource<Row> {
  /** What came beside the latest page of this list, such as a total. It goes with the rows. */
  beside: Beside | undefined;
  /** The same, kept until the next list answers: for what the employee may do, whatever is searched for. */
  lastBeside: Beside | undefined;
  /** Changes with each `refresh` and each other question: ticks on the rows end there. */
  edition: number;
  /** Loads again because of news. Unlike a `refresh`, it leaves the employee's ticks alone. */
  renew: () => void;
  /** Takes over what an action changed in a row. */
  changeRow: (key: RowKey, changes: Partial<Row>) => void;
  removeRow: (key: RowKey) => void;
  /** For changes to all rows, or a new row on top. */
  setRows: (change: (rows: readonly Row[]) => readonly Row[]) => void;
}

function readPage<Row>(answer: Page<Row>): PageAnswer<Row> {
  const isPlain = (page: Page<Row>): page is Rows<Row> => !page || Array.isArray(page);
  const { records, pagination } = isPlain(answer) ? { records: answer } : (answer ?? {});
  return { rows: givenRows(records), length: records?.length ?? 0, cursor: pagination?.next ?? undefined };
}

/**
 * A list that a service sends page by page.
 *
 * One request is under way at a time. A refresh, or a change of the variables, overtakes it: its answer is
 * dropped. The page moves on only after a success, and a failure keeps the rows.
 */
export function usePagedList<Row, Variables extends object = object, Beside = unknown>({
  loadPage,
  variables = {} as Variables,
  limit = 20,
  keyOf = idOf as (row: Row) => RowKey,
  isShown,
  loadAll = false,
  skip = false,
}: PagedListOptions<Row, Variables, Beside>): PagedSource<Row, Beside> {
  const rules = { limit, keyOf, isShown, loadAll };
  const question = skip ? '' : JSON.stringify(variables);
  const [state, setState] = useState(() => opened<Row>(question, 0));
  if (state.question !== question) setState(opened(question, state.edition + 1));
  const [beside, setBeside] = useState<{ question: string; said?: Beside }>({ question });

  const request = useEffectEvent(async ({ page, cursor, pages = 1 }: Load) =>
    Promise.all(
      Array.from({ length: pages }, (_, index) =>
        loadPage({ ...variables, page: page + index, limit }, cursor),
      ),
    ),
  );
  const receive = useEffectEvent((load: Load, asked: string, pages: readonly Page<Row, Beside>[]) => {
    setState(received(load, pages.map(readPage), rules));
    const [page] = pages;
    setBeside({ question: asked, said: page && 'beside' in page ? page.beside : undefined });
  });

  const hasChosen = useHasChosen();
  const { load, failed } = state;
  useEffect(() => {
    if (!load) return;
    let isOvertaken = false;
    request(load).then(
      (pages) => !isOvertaken && receive(load, question, pages),
      (error: unknown) => !isOvertaken && setState(failedWith(load, error)),
    );
    return () => {
      isOvertaken = true;
    };
  }, [load, question]);

  const retry = () => setState(retried);
  useCutOff(failed?.error, retry);

  const setRows: PagedSource<Row>['setRows'] = (change) => setState(withRows(change, rules));

  return {
    rows: isShown ? state.rows.filter(isShown) : state.rows,
    keyOf,
    edition: state.edition,
    beside: beside.question === question ? beside.said : undefined,
    lastBeside: beside.said,
    isLoaded: state.isLoaded,
    isWhole: state.isLoaded && !state.next,
    loading: load?.kind ?? null,
    failure: failed && { of: failed.of, error: failed.error },
    loadNext(pages) {
      // An update that changes nothing may wait in React until a later question has been asked, and ask it again.
      if (movedOn(state) !== state) setState((last) => movedOn(last, pages));
    },
    refresh: () => setState((last) => restarted({ ...last, edition: last.edition + 1 })),
    renew() {
      const keepsRows = hasChosen();
      setState((last) => restarted(last, keepsRows));
    },
    retry,
    setRows,
    changeRow: (key, changes) =>
      setRows((rows) => rows.map((row) => (keyOf(row) === key ? { ...row, ...changes } : row))),
    removeRow: (key) => setRows((rows) => rows.filter((row) => keyOf(row) !== key)),
  };
}
