import { act, renderHook } from '@testing-library/react-native';

import { newsOf } from '@/data/once/newsOf';

import { useListNews } from './useListNews';
import { usePagedList } from './usePagedList';

interface Slip {
  db_id: number;
  status: string;
}

/** A list whose answers come when the test says so. */
function open() {
  const news = newsOf<Slip & { note: string }>();
  const answers: ((rows: Slip[]) => void)[] = [];
  const { result } = renderHook(() => {
    const list = usePagedList<Slip>({
      loadPage: () => new Promise((resolve) => answers.push(resolve)),
      isShown: ({ status }) => status !== 'Nháp',
    });
    useListNews(news, list);
    return list;
  });
  return {
    tell: (status: string) => act(() => news.tell({ db_id: 1, status, note: 'Không hiện ở danh sách' })),
    answer: (call: number, status: string) => act(async () => answers[call]!([{ db_id: 1, status }])),
    rows: () => result.current.rows,
  };
}

test('a row takes over what it shows of a change', async () => {
  const list = open();
  await list.answer(0, 'Mới');
  list.tell('Đã huỷ');
  expect(list.rows()).toEqual([{ db_id: 1, status: 'Đã huỷ' }]);
});

test('a row that was not drawn appears when the change makes it one of those that are', async () => {
  const list = open();
  await list.answer(0, 'Nháp');
  expect(list.rows()).toEqual([]);
  list.tell('Mới');
  expect(list.rows()).toEqual([{ db_id: 1, status: 'Mới' }]);
});

test('a list that was still loading when something changed shows no older state of it', async () => {
  const list = open();
  list.tell('Đã huỷ');
  await list.answer(0, 'Mới');
  expect(list.rows()).toEqual([]);
  await list.answer(1, 'Đã huỷ');
  expect(list.rows()).toEqual([{ db_id: 1, status: 'Đã huỷ' }]);
});

test('a list takes no older answer that comes in the very moment of the news', async () => {
  const list = open();
  await act(async () => {
    list.tell('Đã huỷ');
    await list.answer(0, 'Mới');
  });
  await list.answer(1, 'Đã huỷ');
  expect(list.rows()).toEqual([{ db_id: 1, status: 'Đã huỷ' }]);
});
