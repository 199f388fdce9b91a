import { auditsOf } from '../../../../backend/features/storeAudit/auditsOf';
import { findProduct } from '../../../../backend/world/products';
import { openScreen } from '../../../../jest/openScreen';
import { showCode } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const PERMISSION = 'GET /kpi-store/store-audits/employee-permission';
const FIND = 'CheckProductStoreAuditQuery';
const SAVE = 'UpdateDifferenceQuantityItemMutation';
const SKU = 'P00002';

const audit = () => {
  const { world } = current.backend;
  return auditsOf(world).currentOf(world.stores[0]!)!;
};
const line = () => audit().lines.find(({ product }) => product.erp_sku === SKU)!;

/** As employees do it: a product is scanned, and its screen opens. */
async function openProduct() {
  const app = await openScreen('ProductScanScreen', { type: 'product' });
  await showCode(SKU);
  await app.see('Kiểm kê');
  return app;
}

test('a product is counted from its own screen, once, in the audit that runs in the store', async () => {
  const app = await openProduct();
  await app.tap('Kiểm kê');
  await app.type('SL tại cửa hàng, Hộp', '7');
  const { db_id: product_id } = findProduct(current.backend.world, SKU)!;
  expect(current.backend.calls(PERMISSION).map(({ variables }) => variables)).toEqual([
    { store_code: 'HCM001', lang: 'vi' },
  ]);
  expect(current.backend.calls(FIND)[0]?.variables).toEqual({ store_id: audit().store.db_id, product_id });

  current.backend.fail(SAVE, 'lost', 1);
  await app.tap('Cập nhật');
  await app.see('Bạn đã cập nhật thành công');
  expect(current.backend.calls(SAVE).map(({ variables }) => variables)).toMatchObject([
    { store_audit_id: audit().db_id, product_id },
  ]);
  expect(line().lastResult?.storeAuditItemUnits[0]).toMatchObject({ count_stock_quantity: 7 });

  // Back on the product, the same button now shows what was counted.
  await app.tap('OK');
  expect(app.topRoute().routeName).toBe('ProductDetailScanNew');
  await app.tap('Kiểm kê');
  await app.see('Kiểm lại');
});

test.each([
  ['no audit runs', () => (audit().end_time = '2020-01-01'), 'Sản phẩm không hợp lệ', 'OK'],
  [
    'the employee may not count',
    () => (current.backend.world.people.pharmacist.role = 'outsider'),
    'Bạn không có quyền thực hiện chức năng này',
    'Đồng ý',
  ],
  [
    'the permission gets no answer',
    () => current.backend.fail(PERMISSION, 'offline'),
    'Lỗi kết nối',
    'Đồng ý',
  ],
  [
    'the product gets no answer',
    () => current.backend.fail(FIND, 'offline'),
    'Lỗi kết nối',
    'Quét mã QR khác',
  ],
  [
    'the audit gives no reason for its failure',
    () => current.backend.fail(FIND, 'html'),
    'Mã QR không hợp lệ. Vui lòng cung cấp lại mã QR',
    'Quét mã QR khác',
  ],
])('the product stays open, and it is told that %s', async (_, happen, words, button) => {
  const app = await openProduct();
  happen();
  await app.tap('Kiểm kê');
  await app.see(words);
  await app.tap(button);
  await app.gone(words);
  expect(app.topRoute().routeName).toBe('ProductDetailScanNew');
});
