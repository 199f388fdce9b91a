import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, Text } from 'react-native';

import { AlreadyShownError } from '@/data/AlreadyShownError';
import { NoAnswerError } from '@/data/NoAnswerError';

import { PagedList } from './PagedList';
import { usePagedList, type PagedListOptions, type PagedSource } from './usePagedList';

interface Row {
  db_id: number;
  name: string;
}
interface Asked {
  month?: string;
  page: number;
  limit: number;
}

const LIMIT = 3;
const rows = (from: number, count = LIMIT): Row[] =>
  Array.from({ length: count }, (_, at) => ({ db_id: from + at, name: `Dòng ${from + at}` }));

/** A service that answers when the test says so, in the order the test wants. */
function openList(options: Partial<PagedListOptions<Row, { month?: string }>> = {}) {
  const calls: {
    asked: Asked;
    answer: (rows: Row[]) => Promise<void>;
    fail: (error?: Error) => Promise<void>;
  }[] = [];
  let source!: PagedSource<Row>;
  let setMonth!: (month: string) => void;

  function Screen() {
    const [month, changeMonth] = useState('08');
    setMonth = changeMonth;
    source = usePagedList<Row, { month?: string }>({
      limit: LIMIT,
      variables: { month },
      loadPage: (asked) =>
        new Promise((resolve, reject) => {
          calls.push({
            asked,
            answer: (page) => act(async () => resolve(page)),
            fail: (error: Error = new NoAnswerError()) => act(async () => reject(error)),
          });
        }),
      ...options,
    });
    return (
      <PagedList
        source={source}
        headingOf={({ db_id }) => (db_id < 3 ? 'Hôm nay' : 'Gần đây')}
        renderItem={(row) => <Text>{row.name}</Text>}
        emptyText="Chưa có dòng nào"
      />
    );
  }
  render(<Screen />);

  const list = () => screen.getByTestId('paged-list');
  return {
    calls,
    last: () => calls.at(-1)!,
    shown: () => screen.queryAllByText(/^Dòng/).map((row) => Number(row.props.children.split(' ')[1])),
    isRefreshing: () => list().props.refreshControl.props.refreshing as boolean,
    reachEnd: (times = 1) =>
      act(() => {
        for (let time = 0; time < times; time++) list().props.onEndReached({ distanceFromEnd: 0 });
      }),
    pullDown: () => act(() => list().props.refreshControl.props.onRefresh()),
    changeMonth: (month: string) => act(() => setMonth(month)),
    change: (action: (list: PagedSource<Row>) => void) => act(() => action(source)),
    read: <Value,>(of: (list: PagedSource<Row>) => Value) => of(source),
  };
}

test('pages follow each other until a short one, with a heading above rows that belong together', async () => {
  const list = openList();
  await list.last().answer(rows(1));
  list.reachEnd();
  await list.last().answer(rows(4, 1));
  list.reachEnd();
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual([
    'Hôm nay',
    'Dòng 1',
    'Dòng 2',
    'Gần đây',
    'Dòng 3',
    'Dòng 4',
  ]);
  expect(list.calls.map(({ asked }) => asked.page)).toEqual([1, 2]);
});

test('two end-reached events ask for one page', async () => {
  const list = openList();
  await list.last().answer(rows(1));
  list.reachEnd(2);
  expect(list.calls).toHaveLength(2);
});

test.each([
  ['with room for more below the last row', 3, [1, 2]],
  ['whose rows are still being drawn', 30, [1]],
])('unscrolled, a list %s asks for no more than it needs', async (_, limit, pages) => {
  const list = openList({ limit });
  await list.last().answer(rows(1, limit));
  const { onLayout, onContentSizeChange, onEndReachedThreshold } = screen.getByTestId('paged-list').props;
  act(() => {
    onLayout({ nativeEvent: { layout: { height: 700 } } });
    onContentSizeChange(400, 600);
  });
  expect(list.calls.map(({ asked }) => asked.page)).toEqual(pages);
  expect(onEndReachedThreshold).toBe(0);
});

test('the answer of a load that another month overtook is dropped', async () => {
  const list = openList();
  list.changeMonth('09');
  await list.last().answer(rows(10, 1));
  await list.calls[0]!.answer(rows(1));
  expect(list.shown()).toEqual([10]);
  expect(list.last().asked).toEqual({ month: '09', page: 1, limit: LIMIT });
});

test('a pull-down during a page drops that page, also when it answers last', async () => {
  const list = openList();
  await list.last().answer(rows(1));
  list.reachEnd();
  list.pullDown();
  expect(list.isRefreshing()).toBe(true);
  expect(list.shown()).toEqual([1, 2, 3]);
  await list.last().answer(rows(7));
  await list.calls[1]!.answer(rows(4));
  expect(list.shown()).toEqual([7, 8, 9]);
  expect(list.isRefreshing()).toBe(false);
  list.reachEnd();
  expect(list.last().asked.page).toBe(2);
});

test('a failed next page keeps the rows, and only its retry asks again', async () => {
  const list = openList();
  await list.last().answer(rows(1));
  list.reachEnd();
  await list.last().fail();
  expect(list.shown()).toEqual([1, 2, 3]);
  list.reachEnd();
  expect(list.calls).toHaveLength(2);
  fireEvent.press(screen.getByText('Thử lại'));
  expect(list.last().asked.page).toBe(2);
  await list.last().answer(rows(4));
  expect(list.shown()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(screen.queryByText('Lỗi kết nối')).toBeNull();
});

test('a failed refresh ends, keeps the rows and says so where no scroll hides it', async () => {
  const list = openList();
  await list.last().answer(rows(1));
  list.pullDown();
  await list.last().fail();
  expect(list.isRefreshing()).toBe(false);
  expect(list.shown()).toEqual([1, 2, 3]);
  expect(screen.getByText('Lỗi kết nối')).toBeTruthy();
  expect(within(screen.getByTestId('paged-list')).queryByText('Lỗi kết nối')).toBeNull();
});

test.each(['answer', 'fail'] as const)(
  'a further page does not make up for a renewal that failed (%s)',
  async (outcome) => {
    const list = openList();
    await list.last().answer(rows(2));
    list.change(({ renew }) => renew());
    await list.last().fail();
    list.reachEnd();
    await list.last()[outcome](rows(5, 1) as never);
    fireEvent.press(screen.getByText('Thử lại'));
    await list.last().answer(rows(1));
    expect(list.shown()).toEqual([1, 2, 3]);
  },
);

test.each([{}, { loadAll: true }])(
  'what failed before a row was removed is asked for as it is now (%j)',
  async (options) => {
    const list = openList(options);
    await list.last().answer(rows(1));
    list.reachEnd();
    await list.last().fail();
    list.change(({ removeRow }) => removeRow(1));
    fireEvent.press(screen.getByText('Thử lại'));
    expect(list.calls.map(({ asked }) => asked.page)).toEqual([1, 2, 1]);
  },
);

test('a list that could not be loaded is no empty list', async () => {
  const list = openList();
  await list.last().fail();
  list.reachEnd();
  expect(screen.getByText('Lỗi kết nối')).toBeTruthy();
  expect(screen.queryByText('Chưa có dòng nào')).toBeNull();
  fireEvent.press(screen.getByText('Thử lại'));
  await list.last().answer([]);
  expect(screen.getByText('Chưa có dòng nào')).toBeTruthy();
});

test('an ended session is neither a failure nor an empty list', async () => {
  const list = openList();
  await list.last().fail(new AlreadyShownError(401));
  expect(screen.queryByText('Lỗi kết nối')).toBeNull();
  expect(screen.queryByText('Chưa có dòng nào')).toBeNull();
});

test('a row that moved on to the next page is listed once', async () => {
  const list = openList();
  await list.last().answer(rows(1));
  list.reachEnd();
  await list.last().answer(rows(3));
  expect(list.shown()).toEqual([1, 2, 3, 4, 5]);
});

test('a changed row stays changed, though an older answer is on its way', async () => {
  const list = openList();
  await list.last().answer(rows(1));
  list.pullDown();
  list.change(({ changeRow }) => changeRow(2, { name: 'Dòng 20' }));
  await list.calls[1]!.answer(rows(1));
  expect(list.shown()).toEqual([1, 20, 3]);
});

test('after a row is removed, the row that moved up is not left out', async () => {
  const list = openList();
  await list.last().answer(rows(1));
  list.change(({ removeRow }) => removeRow(1));
  list.reachEnd();
  expect(list.last().asked.page).toBe(1);
  await list.last().answer(rows(2));
  expect(list.shown()).toEqual([2, 3, 4]);
});

test('a whole list appears when its last page has arrived, and a retry goes on where it failed', async () => {
  const list = openList({ loadAll: true });
  await list.last().answer(rows(1));
  await list.last().fail();
  expect(list.shown()).toEqual([]);
  fireEvent.press(screen.getByText('Thử lại'));
  await list.last().answer(rows(4));
  await list.last().answer([]);
  expect(list.calls.map(({ asked }) => asked.page)).toEqual([1, 2, 2, 3]);
  expect(list.shown()).toEqual([1, 2, 3, 4, 5, 6]);

  list.pullDown();
  await list.last().answer(rows(7));
  expect(list.shown()).toEqual([1, 2, 3, 4, 5, 6]);
  await list.last().answer([]);
  expect(list.shown()).toEqual([7, 8, 9]);
});

test('a page of hidden rows does not end the list', async () => {
  const list = openList({ isShown: ({ db_id }) => db_id > 3 });
  await list.last().answer(rows(1));
  await list.last().answer(rows(4, 1));
  expect(list.shown()).toEqual([4]);
});

test('a service that pages by a mark of its own gets it back', async () => {
  const loadPage = jest.fn(async () => ({ records: rows(1), pagination: { next: 'sau-3' } }));
  const list = openList({ loadPage });
  await act(async () => {});
  list.reachEnd();
  expect(loadPage).toHaveBeenLastCalledWith({ month: '08', page: 2, limit: LIMIT }, 'sau-3');
  await act(async () => {});
});

test('what comes beside the rows goes with them, and what the employee may do stays', async () => {
  const answers = [{ total: 12 }, { total: 3 }].map((beside) => ({ records: rows(1, 1), beside }));
  let answerSecond = (_: object) => {};
  const loadPage = jest
    .fn()
    .mockResolvedValueOnce(answers[0])
    .mockReturnValueOnce(new Promise((resolve) => (answerSecond = resolve)));
  const list = openList({ loadPage });
  await act(async () => {});
  const said = () => list.read(({ beside, lastBeside }) => [beside, lastBeside]);
  expect(said()).toEqual([{ total: 12 }, { total: 12 }]);
  list.changeMonth('09');
  expect(said()).toEqual([undefined, { total: 12 }]);
  await act(async () => answerSecond(answers[1]!));
  expect(said()).toEqual([{ total: 3 }, { total: 3 }]);
});

test('a list that was scrolled shows what is new on top of it, and stays where it is otherwise', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  const list = openList();
  await list.last().answer(rows(5));
  list.change(({ removeRow }) => removeRow(5));
  list.pullDown();
  await list.last().answer(rows(6));
  expect(scroll).not.toHaveBeenCalled();
  list.pullDown();
  await list.last().answer(rows(4));
  expect(scroll).toHaveBeenCalledWith({ offset: 0, animated: false });
});

test('rows of one day stand together, though others came between them', async () => {
  const list = openList();
  await list.last().answer([...rows(1, 1), ...rows(3, 1), ...rows(2, 1)]);
  expect(list.shown()).toEqual([1, 2, 3]);
  expect(screen.getAllByText('Hôm nay')).toHaveLength(1);
});
