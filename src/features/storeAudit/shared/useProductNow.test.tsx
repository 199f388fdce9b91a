import { act, renderHook } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { inStore } from '../../../../jest/inStore';
import { withBackend } from '../../../../jest/withBackend';
import { findAuditProduct } from './findAuditProduct';
import type { ProductOfStore } from './StoreAuditItemUtils';
import { useProductNow } from './useProductNow';

jest.mock('./findAuditProduct');
withBackend();

test('a look that began before an approval does not bring back what was there', async () => {
  const store = createAppStore();
  const tell = (...products: object[]) =>
    act(() => void store.dispatch(actions.checkSumRefreshUpdate({ products })));
  const found = { product_id: 7, status: 1, store: { db_id: 101 } } as ProductOfStore;
  const { result } = renderHook(() => useProductNow(found), inStore(store));
  let look: (answer: ProductOfStore) => void = () => {};
  jest.mocked(findAuditProduct).mockReturnValue(new Promise((resolve) => (look = resolve)));
  tell();
  tell({ product_id: 7, status: 2 });
  await act(async () => look(found));
  expect(result.current.status).toBe(2);

  act(() => void store.dispatch(actions.checkSumResetRefresh()));
  expect(result.current.status).toBe(2);
  expect(findAuditProduct).toHaveBeenCalledTimes(1);
});
