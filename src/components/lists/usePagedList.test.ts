import { act, renderHook } from '@testing-library/react-native';
import { startTransition } from 'react';

import { NoAnswerError } from '@/data/NoAnswerError';
import { newsOf } from '@/data/once/newsOf';

import { useListNews } from './useListNews';
import { usePagedList, type PagedListOptions } from './usePagedList';

interface Row {
  db_id: number;
  version: number;
}
interface Request {
  page: number;
  /** The page as it was when it was asked for. */
  before: Row[];
  answer: (rows: Row[]) => void;
  fail: (error: Error) => void;
}

const APPROVED = -1;

/** A service whose list changes while it is shown, and a list that hears of what its employee has done. */
function open(options: Partial<PagedListOptions<Row>>) {
  let newest = 5;
  let records = [5, 4, 3, 2, 1].map((db_id) => ({ db_id, version: 0 }));
  const requests: Request[] = [];
  const news = newsOf<Row>();
  const pageOf = (page: number) => records.slice(page * 2 - 2, page * 2);
  const loadPage = ({ page }: { page: number }) =>
    new Promise<Row[]>((answer, fail) => requests.push({ page, before: pageOf(page), answer, fail }));
  const { result, unmount } = renderHook(() => {
    const list = usePagedList<Row>({ loadPage, limit: 2, ...options });
    useListNews(news, list);
    return list;
  });

  function change(db_id: number) {
    records = records.map((row) => (row.db_id === db_id ? { db_id, version: row.version + 1 } : row));
    news.tell(records.find((row) => row.db_id === db_id));
  }
  const answer = (request = requests.pop()) => request?.answer(pageOf(request.page));
  const steps = {
    answer,
    answerFirst: () => answer(requests.shift()),
    answerLate: () => requests[0] && requests.at(-1)!.answer(requests.pop()!.before),
    fail: () => requests.pop()?.fail(new NoAnswerError()),
    loadNext: () => result.current.loadNext(),
    loadSeveral: () => result.current.loadNext(2),
    refresh: () => result.current.refresh(),
    retry: () => result.current.retry(),
    changeFirst: () => change(5),
    changeThird: () => change(3),
    create() {
      newest += 1;
      records = [{ db_id: newest, version: 0 }, ...records];
      news.tell();
    },
    remove() {
      const [first] = result.current.rows;
      records = records.filter(({ db_id }) => db_id !== first?.db_id);
      if (first) result.current.removeRow(first.db_id);
    },
    /** The service lists it elsewhere from now on. Here it stays in sight, until this list is loaded again. */
    approve() {
      const waiting = result.current.rows.find(({ version }) => version !== APPROVED);
      records = records.filter(({ db_id }) => db_id !== waiting?.db_id);
      if (waiting) news.tell({ ...waiting, version: APPROVED });
    },
  };

  /** Lets everything arrive, and scrolls to the end. */
  async function rest() {
    for (let step = 0; step < 40; step += 1) {
      const { loading, failure, isWhole } = result.current;
      if (!loading && !failure && isWhole) break;
      await act(async () => (loading ? answer() : failure ? steps.retry() : steps.loadNext()));
    }
    const { rows } = result.current;
    unmount();
    return { rows: rows.filter(({ version }) => version !== APPROVED), records };
  }
  return { steps, rest };
}

test.each([{}, { loadAll: true }, { loadAll: 'in sight' }] as const)(
  'whatever happens in whatever order, a list (%j) ends as the service has it',
  async (options) => {
    let seed = 1;
    const any = <Item>(items: readonly Item[]) =>
      items[(seed = (seed * 48_271) % 2_147_483_647) % items.length]!;
    for (let round = 0; round < 600; round += 1) {
      const { steps, rest } = open(options);
      const names = Object.keys(steps) as (keyof typeof steps)[];
      const played = Array.from({ length: 6 }, () => any(names));
      // Some things happen in the same moment.
      for (const name of played)
        await act(async () => {
          steps[name]();
          if (any([true, false])) steps.answerLate();
        });
      const { rows, records } = await rest();
      expect({ played, rows }).toEqual({ played, rows: records });
    }
  },
);

test('a search is sent once, also where the end of a short list was just reached', async () => {
  const loadPage = jest.fn(async () => [{ db_id: 1 }]);
  const { result, rerender } = renderHook((sku: string) => usePagedList({ loadPage, variables: { sku } }), {
    initialProps: 'A',
  });
  await act(async () => {});
  await act(async () => {
    startTransition(() => result.current.loadNext());
    rerender('B');
  });
  expect(loadPage).toHaveBeenCalledTimes(2);
});
