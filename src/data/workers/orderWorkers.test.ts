import { waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { createAppStore } from '../createAppStore';
import { withBackend } from '../../../jest/withBackend';

const context = withBackend();

function open() {
  const { dispatch, getState } = createAppStore();
  return { dispatch, orders: () => getState().order };
}

test('the tab’s orders come in pages, with the counts of all tabs', async () => {
  const { dispatch, orders } = open();
  const search = { limit: 20, employee_store_id: 0, name_like: '' };
  for (const page of [1, 2, 3]) {
    dispatch(actions.orderGetListRequest({ ...search, page }));
    await waitFor(() => expect(orders().page).toBe(page));
  }
  expect(orders()).toMatchObject({ outOfStock: true, countAll: 46 });
  expect(orders().data).toHaveLength(46);

  dispatch(actions.orderOnFilter({ sku: 'P00003' }));
  dispatch(actions.orderGetListRequest({ ...search, page: 1, status: 'Cancelled' }));
  await waitFor(() => expect(orders().isRefreshing).toBe(false));
  expect(new Set(orders().data.map(({ status }) => status))).toEqual(new Set(['Cancelled']));
});

test('an order opened while the list still loads does not cost the list its page', async () => {
  context.backend.fail('getOrdersQuery', { delay: 800 }, 1);
  const { dispatch, orders } = open();
  dispatch(actions.orderGetListRequest({ page: 1, limit: 20 }));
  await waitFor(() => expect(context.backend.calls('getOrdersQuery')).toHaveLength(1));
  dispatch(actions.orderGetDetailRequest({ id: 3 }));
  await waitFor(() => expect(orders().detail?.db_id).toBe(3));
  expect(orders().isLoading).toBe(true);
  await waitFor(() => expect(orders().data).toHaveLength(20), { timeout: 3000 });
});

test('an order that does not come is not replaced by the one looked at before', async () => {
  const { dispatch, orders } = open();
  dispatch(actions.orderGetDetailRequest({ id: 3 }));
  await waitFor(() => expect(orders().detail?.db_id).toBe(3));
  context.backend.fail('getOrdersQuery', 'offline');
  dispatch(actions.orderGetDetailRequest({ id: 4 }));
  await waitFor(() => expect(orders().errorDetail).toMatchObject({ hasError: true }));
  expect(orders().detail).toBeNull();
});
