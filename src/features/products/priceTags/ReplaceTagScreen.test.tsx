import { act } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { replacementsOf } from '../../../../backend/features/products/priceTags';
import { openScreen } from '../../../../jest/openScreen';
import { showCode } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const SEND = 'POST /product/store-svc/api/v1/price-tag-replacements';

const replacements = () => replacementsOf(current.backend.world);

async function openReplacement() {
  const app = await openScreen('ProductScanScreen', { type: 'product' });
  await showCode('P00002');
  await app.tap('Thay thế sản phẩm');
  await app.see('Hãy chọn sản phẩm thay thế');
  return app;
}

test('a tag is replaced in a unit that the new product has, and the scanner is back', async () => {
  const app = await openReplacement();
  await app.tap('Cập nhật in tem thay thế');
  await app.see('Bạn phải chọn sản phẩm thay thế');

  await app.tap(/Hãy chọn sản phẩm thay thế/);
  await app.type('Nhập tên, mã SKU cần tìm', 'omep');
  await app.tap('P00006');
  await app.tap('Viên');
  await app.tap('Quét mã');
  await showCode('P00012');
  await app.see(/P00012-Vitamin C/);

  // The shelf is this store's, though the phone is in another by then.
  const data = current.backend.world.stores[1]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  await app.tap('Cập nhật in tem thay thế');
  await app.see('Bạn đã thay đổi sản phẩm thành công');
  expect(replacements()).toMatchObject([
    {
      store_code: 'HCM001',
      current_sku: 'P00002',
      replacement_sku: 'P00012',
      replacement_unit: 'Tuýp',
      pog_code: 'POG-8',
      level: 3,
    },
  ]);
  await app.tap('OK');
  expect(app.topRoute().routeName).toBe('ProductScanScreen');
});

test('an unknown code and a refusal keep the choice, and a lost answer is no failure', async () => {
  const app = await openReplacement();
  await app.tap('Quét mã');
  await showCode('P00002');
  await app.see(/P00002-Ibuprofen/);
  await app.tap('Quét mã');
  await showCode('X');
  await app.see('Sản phẩm không tồn tại');
  await app.tap('OK');

  await app.tap('Cập nhật in tem thay thế');
  await app.see('Sản phẩm thay thế phải khác sản phẩm hiện tại');
  await app.tap('Đóng');
  await app.tap('Quay lại');
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Hủy');
  await app.see(/P00002-Ibuprofen/);

  current.backend.fail(SEND, 'lost');
  await app.tap('Cập nhật in tem thay thế');
  await app.see(/chưa rõ tem đã được thay thế hay chưa/);
  expect(app.topRoute().routeName).toBe('PRODUCT_REPLACEMENT_SCREEN');
});

test('nothing is replaced where the service refuses to say where the tag hangs', async () => {
  const app = await openReplacement();
  await app.tap('Quét mã');
  await showCode('P00012');
  await app.see(/P00012-Vitamin C/);
  const online = global.fetch;
  const refusal = { meta: { message: 'Hệ thống đang bảo trì' }, data: {} };
  global.fetch = async (address, options) =>
    String(address).includes('pog-by-products')
      ? Response.json(refusal, { status: 422 })
      : online(address, options);
  await app.tap('Cập nhật in tem thay thế');
  await app.see('Hệ thống đang bảo trì');
  expect(replacements()).toEqual([]);
});
