import { waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { createAppStore } from '../createAppStore';
import { withBackend } from '../../../jest/withBackend';

withBackend();

test('a count starts from what the ERP holds; a line of a given period comes as it is', async () => {
  const { dispatch, getState } = createAppStore();
  const line = () => getState().checksumUpdate.data;
  const counts = () => line()?.storeCheckInventoryUnits?.map((unit) => unit.count_stock_quantity);

  dispatch(actions.checksumgetStockRequest({ store: 101, sku: 'P00003' }));
  await waitFor(() => expect(counts()).toEqual([3, 6, 9]));
  dispatch(
    actions.checksumgetStockRequest({ type: 'Detail', check_id: 101, id: line()?.db_id, sku: 'P00003' }),
  );
  await waitFor(() => expect(counts()).toEqual([0, 0, 0]));
});

test('a product that the store does not have may be found in the whole chain', async () => {
  const { dispatch, getState } = createAppStore();
  const find = (store_id: number) =>
    dispatch(actions.checksumgetProductDetailRequest({ store_id, sku_or_barcode: 'P00001' }));
  find(101);
  await waitFor(() => expect(getState().productDetail.errorDetail).toMatchObject({ hasError: true }));
  find(0);
  await waitFor(() => expect(getState().productDetail.dataDetail?.name).toBe('Paracetamol 500mg'));
});
