import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { AlreadyShownError } from '@/data/AlreadyShownError';
import { createActionGroup, payload } from '@/store/kit/createActionGroup';
import { createListSlice, emptyList, type ListSliceState } from '@/store/lists/createListSlice';

import { inStore } from '../../../jest/inStore';
import { leaveAndReturn } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { PagedList } from './PagedList';
import { useSliceList } from './useSliceList';

afterEach(() => jest.useRealTimers());

interface Row {
  db_id: number;
}
type State = ListSliceState<Row>;

const initialState: State = { ...emptyList, limit: 2 };
const list = createListSlice(initialState);
const { actions, createSlice } = createActionGroup('Orders', {
  reset: ['RESET', payload<{ key: 'state' } | { key: 'initList'; value: boolean }>],
  request: ['REQUEST', payload<{ page: number; status: string }>],
  success: ['SUCCESS', payload<{ data: Row[] }>],
  failure: ['FAILURE', payload<{ data: string }>],
  restart: ['RESTART'],
});

/** The list's screen over a slice; the test is the worker that answers. */
function open() {
  const asked: [string, number][] = [];
  let setStatus!: (status: string) => void;
  const reducer = createSlice(initialState, {
    RESET: list.reset,
    REQUEST: (state, { page, status }) => {
      asked.push([status, page]);
      return list.request(state);
    },
    SUCCESS: list.success,
    FAILURE: list.failure,
    RESTART: list.restart,
  });
  const store = createStore((state: { orders?: State } = {}, action) => ({
    orders: reducer(state.orders, action as never),
  }));

  function Orders() {
    const [status, changeStatus] = useState('Mới');
    setStatus = changeStatus;
    const source = useSliceList(
      useSelector((state: { orders: State }) => state.orders),
      {
        question: { status },
        open: () => store.dispatch(actions.reset({ key: 'initList', value: true })),
        close: () => store.dispatch(actions.reset({ key: 'state' })),
        request: (question) => store.dispatch(actions.request(question)),
        restart: () => store.dispatch(actions.restart()),
      },
    );
    return <PagedList source={source} renderItem={({ db_id }) => <Text>Đơn {db_id}</Text>} />;
  }
  const { unmount } = render(<Orders />, inStore(store));
  return {
    asked,
    store,
    unmount,
    choose: (status: string) => act(() => setStatus(status)),
    answer: (...ids: number[]) =>
      act(() => store.dispatch(actions.success({ data: ids.map((db_id) => ({ db_id })) }))),
    fail: (data = 'Mất kết nối') => act(() => store.dispatch(actions.failure({ data }))),
    reachEnd: () => act(() => screen.getByTestId('paged-list').props.onEndReached()),
    pullDown: () => act(() => screen.getByTestId('paged-list').props.refreshControl.props.onRefresh()),
    shown: () => screen.queryAllByText(/^Đơn/).map((row) => row.props.children[1]),
  };
}

test('asks for the first page once, then for the next ones, and empties the slice at the end', () => {
  const { asked, answer, reachEnd, shown, unmount, store } = open();
  answer(1, 2);
  reachEnd();
  answer(3);
  reachEnd();
  expect(asked.map(([, page]) => page)).toEqual([1, 2]);
  expect(shown()).toEqual([1, 2, 3]);
  unmount();
  expect(store.getState().orders).toEqual(initialState);
});

test('a list that ends before it has begun asks for no second page', () => {
  const request = jest.fn();
  const idle = { question: {}, open() {}, close() {}, restart() {}, request };
  const { result } = renderHook(() => useSliceList<Row, object>({ ...emptyList, page: 1 }, idle));
  result.current.loadNext();
  expect(request).not.toHaveBeenCalled();
});

test('a pull-down during a page starts again, and a failed page can be asked for again', () => {
  const { asked, answer, fail, reachEnd, pullDown, shown } = open();
  answer(1, 2);
  reachEnd();
  pullDown();
  expect(shown()).toEqual([1, 2]);
  answer(4, 5);
  expect(shown()).toEqual([4, 5]);
  reachEnd();
  fail();
  reachEnd();
  expect(asked.map(([, page]) => page)).toEqual([1, 2, 1, 2]);
  fireEvent.press(screen.getByText('Thử lại'));
  expect(asked.map(([, page]) => page)).toEqual([1, 2, 1, 2, 2]);
});

test('rows that are renewed after a while away stay until others arrive, also when that fails', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const { asked, answer, fail, shown } = open();
  answer(1, 2);
  await leaveAndReturn(() => setToday('2026-03-04T10:00:00+07:00'));
  expect(shown()).toEqual([1, 2]);
  fail();
  expect(shown()).toEqual([1, 2]);
  fireEvent.press(screen.getByText('Thử lại'));
  answer(3);
  expect(shown()).toEqual([3]);
  expect(asked.map(([, page]) => page)).toEqual([1, 1, 1]);
});

test('a failure whose dialog is up is not told again', () => {
  const { fail } = open();
  fail(new AlreadyShownError(403).message);
  expect(screen.queryByText(/Lỗi kết nối/)).toBeNull();
});

test('another status empties the list at once and starts it again, also when its load fails', () => {
  const { asked, answer, fail, reachEnd, choose, shown } = open();
  answer(1, 2);
  choose('Hoàn thành');
  expect(shown()).toEqual([]);
  fail();
  expect(shown()).toEqual([]);
  fireEvent.press(screen.getByText('Thử lại'));
  answer(7, 8);
  reachEnd();
  expect(asked).toEqual([
    ['Mới', 1],
    ['Hoàn thành', 1],
    ['Hoàn thành', 1],
    ['Hoàn thành', 2],
  ]);
});
