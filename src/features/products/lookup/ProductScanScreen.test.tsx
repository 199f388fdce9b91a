import { act, waitFor } from '@testing-library/react-native';

import { createAppStore } from '@/data/createAppStore';
import { LocationFailure } from '@/platform/LocationFailure';
import { actions } from '@/store/actions';

import { findProduct } from '../../../../backend/world/products';
import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn, locate, showCode, typeCodes } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const LOOKUP = 'GET /product/store-svc/api/v1/stores/product';

/** Two that the employee's store has, and one that it lacks. */
const [HELD, ALSO_HELD, LACKED] = ['P00002', 'P00003', 'P00001'];

const lookups = () => current.backend.calls(LOOKUP).map(({ variables }) => variables);

const openScanner = () => openScreen('ProductScanScreen', { type: 'product' });

test('one call leads from a barcode to the product, and the way back to the next one', async () => {
  const app = await openScanner();
  const { barcode } = findProduct(current.backend.world, HELD)!;
  await showCode(barcode);
  await app.see('Ibuprofen 400mg');
  await app.see('120,000 đ');
  await app.see(/POG-8/);
  expect(lookups()).toEqual([{ store_code: 'HCM001', sku_or_barcode: barcode, lang: 'vi' }]);

  await app.goBack();
  await showCode(ALSO_HELD);
  await app.see('Amoxicillin 500mg');
});

test('a product has the price of now when the phone comes out of a pocket, or says that it may not', async () => {
  const app = await openScanner();
  await showCode(HELD);
  await app.see('120,000 đ');
  const anHourLater = () => leaveAndReturn(() => setToday(new Date(Date.now() + 3_600_000).toISOString()));
  findProduct(current.backend.world, HELD)!.units[0]!.price = 99_000;
  current.backend.fail(LOOKUP, 'offline', 1);
  await anHourLater();
  await app.see('120,000 đ');
  await app.tap('Thử lại');
  await app.see('99,000 đ');
  await app.gone('Lỗi kết nối');
  jest.useRealTimers();
});

test('a product has the stock of the store to which the employee has moved', async () => {
  const app = await openScanner();
  await showCode(HELD);
  await app.see('HCM001');
  const data = current.backend.world.stores[4]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  await app.see('HCM005');
  expect(lookups().at(-1)).toMatchObject({ store_code: 'HCM005' });
});

test('what the store lacks is looked for in the whole chain, if the employee wants that', async () => {
  const app = await openScanner();
  await showCode(LACKED);
  await app.tap('Kiểm tra');
  await app.see('Paracetamol 500mg');
  await app.see('Không xác định');
  expect(lookups().at(-1)).toEqual({ sku_or_barcode: LACKED, lang: 'vi' });
});

test('an unknown code is told', async () => {
  const app = await openScanner();
  await showCode('X');
  await app.tap('Kiểm tra');
  await app.see(/Không có sản phẩm trong hệ thống/);
});

test('a lost connection is told, not taken for a missing product', async () => {
  current.backend.fail(LOOKUP, 'offline');
  const app = await openScanner();
  await showCode(HELD);
  await app.see('Lỗi kết nối');
});

test('a refusal is told, not taken for a missing product, though it holds data', async () => {
  const app = await openScanner();
  const refusal = { meta: { message: 'Hệ thống đang bảo trì' }, data: {} };
  global.fetch = () => Promise.resolve(Response.json(refusal, { status: 422 }));
  await showCode(HELD);
  await app.see('Hệ thống đang bảo trì');
});

test.each([
  ['the same code twice', HELD, HELD, 'Ibuprofen 400mg'],
  ['a code that is quicker than the one before it', HELD, ALSO_HELD, 'Amoxicillin 500mg'],
])('%s opens one product, and the way back none', async (_, first, second, name) => {
  const app = await openScanner();
  await act(async () => void app.store.dispatch(actions.checkScanDevice({ data: true })));
  current.backend.fail(LOOKUP, { delay: 300 }, 1);
  await typeCodes('Nhập mã SKU hoặc tên sản phẩm', first, second);
  await waitFor(() => expect(app.store.getState().app.busy).toEqual([]));
  await app.see(name);
  await app.goBack();
  expect(app.topRoute().routeName).toBe('ProductScanScreen');
});

test('a question waits below a message that comes above it, and the scanner goes on once it is answered', async () => {
  const store = createAppStore();
  store.dispatch(actions.userresetStateByKey({ store: null }));
  const app = await openScreen('ProductScanScreen', { type: 'product' }, store);
  let giveUp = () => {};
  locate.mockReturnValueOnce(
    new Promise((_, reject) => (giveUp = () => reject(new LocationFailure(3, 'Timeout')))),
  );
  await app.tap('CẬP NHẬT');
  await showCode(HELD);
  await app.see('Kiểm tra');
  await act(async () => giveUp());
  await app.see('GPS - Timeout');
  await app.tap('Đóng');
  await app.tap('Kiểm tra');
  await app.see('Ibuprofen 400mg');
});

test('a name leads to the product too, and back to an empty search', async () => {
  const app = await openScanner();
  await app.tap('Nhập mã SKU hoặc tên sản phẩm');
  await app.type('Nhập sku hoặc tên sản phẩm', 'omep');
  await app.tap('P00006');
  await app.see('Đơn giá');
  await app.goBack();
  expect(app.topRoute().routeName).toBe('SearchProductInfoScreen');
  expect(app.sees('P00006')).toBe(false);
});

test('the older screen looks its code up by itself, and asks before it looks beyond the store', async () => {
  const app = await openScreen('ProductDetailByCodeScreen', { sku: LACKED });
  await app.tap('Kiểm tra');
  await app.see('PARACETAMOL 500MG');
  await app.goBack();
  expect(app.store.getState().productDetail.dataDetail).toBeNull();
});
