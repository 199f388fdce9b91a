import { act, waitFor } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { LocationFailure } from '@/platform/LocationFailure';
import { actions } from '@/store/actions';
import { FALLBACK_STORE } from '@/store/user/fallbackStore';

import { openScreen } from '../../../jest/openScreen';
import { locate, showCode } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend();

/** As home has it right after a sign-in. */
function withStandIn(changes = {}) {
  const store = createAppStore();
  store.dispatch(actions.userSelectStore({ data: FALLBACK_STORE }));
  store.dispatch(actions.userresetStateByKey(changes));
  return store;
}

test('who may work in any store finds theirs in the list, too', async () => {
  const store = withStandIn({ apiRoles: ['Administrator'] });
  const app = await openScreen('LIST_DELIVERY_POSM_SCREEN', undefined, store);
  await app.tap('Cập nhật cửa hàng');
  await app.tap('Danh sách cửa hàng');
  await app.tap(/HCM002/);
  await app.see('Xác nhận POSM');
  expect(store.getState().user.store?.code).toBe('HCM002');
});

test('no prescription is photographed before it is known which store it is for', async () => {
  const store = withStandIn();
  const app = await openScreen('ORDER_LIST_NEW_SCREEN', undefined, store);
  await app.tap('Tạo đơn thuốc');
  await app.tap('Cập nhật cửa hàng');
  await waitFor(() => expect(store.getState().user.store?.code).toBe('HCM001'));
  await app.tap('Tạo đơn thuốc');
  expect(app.openRoutes().at(-1)).toBe('MyCamera');
});

test('what is written for the store waits until it is known which that is, and then stays open', async () => {
  const store = withStandIn();
  const app = await openScreen('SCAN_VOUCHER_SCREEN', undefined, store);
  await app.see('Chức năng này cần biết bạn đang làm việc ở cửa hàng nào');
  await app.tap('Cập nhật cửa hàng');
  await app.see('Scan voucher');
  expect(store.getState().user.store?.code).toBe('HCM001');
});

test('a product is found in the whole chain without a store, and the scanner says so first', async () => {
  const store = withStandIn();
  const app = await openScreen('ProductScanScreen', { type: 'product' }, store);
  await app.see('Chưa cập nhật cửa hàng: chỉ tìm được trong toàn hệ thống');
  await app.tap('Cập nhật cửa hàng');
  await app.gone('Chưa cập nhật cửa hàng: chỉ tìm được trong toàn hệ thống');
});

test('nothing is written for the store of before while the phone still looks for another', async () => {
  const app = await openScreen('TabBarcodeExpiredScreen');
  const { latitude, longitude } = current.backend.world.stores[4]!;
  let arrive = () => {};
  locate.mockReturnValueOnce(
    new Promise((resolve) => (arrive = () => resolve({ coords: { latitude, longitude } }))),
  );
  await app.tap('Cập nhật cửa hàng');
  await app.tap('Bắt đầu quét mã');
  await showCode('P00002');
  await app.see('Cửa hàng đang được cập nhật. Vui lòng thử lại sau giây lát.');
  await app.tap('Đóng');

  await act(
    async () => void app.store.dispatch(actions.navChangeScreen({ screenName: 'SCAN_VOUCHER_SCREEN' })),
  );
  await app.see('Cập nhật cửa hàng');
  expect(app.sees('Scan voucher')).toBe(false);
  arrive();
  await app.see('Scan voucher');
  expect(app.store.getState().user.store?.code).toBe('HCM005');
});

test('a search that outlasts its session says nothing to the next employee', async () => {
  const store = withStandIn();
  const app = await openScreen('SCAN_VOUCHER_SCREEN', undefined, store);
  let fail = () => {};
  locate.mockReturnValueOnce(new Promise((_, reject) => (fail = () => reject(new LocationFailure(2)))));
  await app.tap('Cập nhật cửa hàng');
  await app.see('Đang tìm cửa hàng');
  await act(async () => void store.dispatch(actions.removeUser()));
  await act(async () => fail());
  expect(store.getState().app.error).toBeNull();
  expect(app.openRoutes()).toEqual(['Login']);
});
