import { act, renderHook, waitFor } from '@testing-library/react-native';

import { usePagedList } from './usePagedList';
import { useTicks } from './useTicks';

test('ticks follow ids, and do not come back with an earlier store', () => {
  const { result, rerender } = renderHook(({ store }: { store: number }) => useTicks(store), {
    initialProps: { store: 1 },
  });
  act(() => {
    result.current.toggle(7);
    result.current.toggle(3);
    result.current.toggle(9);
    result.current.toggle(3);
  });
  expect(result.current.keys).toEqual([7, 9]);
  rerender({ store: 2 });
  expect(result.current.keys).toEqual([]);
  rerender({ store: 1 });
  expect(result.current.has(7)).toBe(false);
});

test('a ticked row further down is still listed after the news, also when a new row has pushed it down', async () => {
  let ids = [7, 6, 5, 4, 3, 2, 1];
  const loadPage = async ({ page }: { page: number }) =>
    ids.slice(page * 2 - 2, page * 2).map((db_id) => ({ db_id }));
  const { result } = renderHook(() => {
    const list = usePagedList({ loadPage, limit: 2 });
    return { list, ticks: useTicks(list.edition) };
  });
  const listed = () => result.current.list.rows.map(({ db_id }) => db_id);
  await waitFor(() => expect(listed()).toEqual([7, 6]));
  act(() => result.current.list.loadNext());
  await waitFor(() => expect(listed()).toEqual([7, 6, 5, 4]));

  act(() => result.current.ticks.toggle(4));
  ids = [8, ...ids];
  act(() => result.current.list.renew());
  await waitFor(() => expect(listed()).toEqual([8, 7, 6, 5, 4, 3]));
  expect(result.current.ticks.keys).toEqual([4]);

  act(() => result.current.list.refresh());
  await waitFor(() => expect(listed()).toEqual([8, 7]));
  expect(result.current.ticks.keys).toEqual([]);
});
