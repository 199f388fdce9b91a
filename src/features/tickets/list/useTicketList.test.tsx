import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';
import type { TicketKindName } from '@/store/user/ticketFilter';

import { inStore } from '../../../../jest/inStore';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';
import { useTicketList } from './useTicketList';

const current = withBackend();

afterEach(() => jest.useRealTimers());

async function open(kind: TicketKindName, store = createAppStore()) {
  const { result } = renderHook(() => useTicketList(kind), inStore(store));
  const loaded = () => waitFor(() => expect(result.current.source.loading).toBeNull());
  await loaded();
  return {
    list: () => result.current,
    asked: () => current.backend.calls().map(({ variables }) => variables),
    dispatch: store.dispatch,
    after: async (step: () => void) => {
      act(step);
      await loaded();
    },
  };
}

test('every page of a list asks the same question, and a change of it starts the list again', async () => {
  const { list, asked, after } = await open('warehouse');
  const store = { db_id: 101, code: 'HCM001' };
  await after(() => list().applyFilter({ category: null, stores: [store], from: '2020-01-01' }));
  await after(() => list().source.loadNext());
  expect(asked()).toEqual([
    { page: 1, limit: 20, status: null, category_id: 0, store_id: [], code_like: '' },
    ...[1, 2].map((page) => ({
      page,
      limit: 20,
      status: null,
      category_id: 0,
      store_id: [101],
      code_like: '',
      created_at_greater_than_equal: '2020-01-01',
    })),
  ]);

  await after(() => list().chooseStatus(2));
  await after(() => list().search('WH1'));
  await after(() => list().clearFilter());
  expect(asked().slice(3)).toMatchObject([
    { page: 1, status: 'Completed', code_like: '', store_id: [101] },
    { page: 1, status: 'Completed', code_like: 'WH1', store_id: [101] },
    { page: 1, status: 'Completed', code_like: 'WH1', store_id: [] },
  ]);
  expect(list().filter).toMatchObject({ category: null, stores: [] });
});

test.each([
  ['2026-03-04', '2026-03-05'],
  ['2026-03-03', '2026-03-03'],
])('a filter up to %s that is chosen on 4 March reaches to %s the next day', async (to, then) => {
  setToday('2026-03-04T17:00:00+07:00');
  const store = createAppStore();
  const { list, after } = await open('warehouse', store);
  await after(() => list().applyFilter({ category: null, stores: [], to }));
  setToday('2026-03-05T08:00:00+07:00');
  const { asked } = await open('warehouse', store);
  expect(asked().at(-1)).toMatchObject({ created_at_less_than_equal: then });
});

test('a store that home chose does not narrow the list', async () => {
  const { list, asked, dispatch, after } = await open('maintenance');
  await after(() => dispatch(actions.userSelectStore({ data: { db_id: 53 } })));
  await after(() => list().source.refresh());
  expect(list().filter.stores).toEqual([]);
  expect(asked().at(-1)).toMatchObject({ store_id: [], is_expired: false });
});

test('the list starts again once a ticket of its service was changed, and only then', async () => {
  const { asked, after } = await open('hotline');
  await after(() => ticketNews.warehouse.tell());
  expect(asked()).toHaveLength(1);
  await after(() => ticketNews.customerService.tell());
  expect(asked()).toHaveLength(2);
  expect(asked().at(-1)).toMatchObject({ page: 1, feedbacked: false });
});

test('what the list showed stays when it cannot load again after a change', async () => {
  const { list, after } = await open('hotline');
  const { rows } = list().source;
  expect(rows).not.toEqual([]);
  current.backend.fail('getListRequestHotlineQuery', 'offline', 1);
  await after(() => ticketNews.hotline.tell());
  expect(list().source).toMatchObject({ rows, failure: { of: 'refresh' } });
  await after(() => list().source.retry());
  expect(list().source).toMatchObject({ rows, failure: null });
});
