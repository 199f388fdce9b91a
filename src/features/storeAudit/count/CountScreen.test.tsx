/*
 * Runs the counting screens against a simulated backend and checks both what the phone shows and
 * what the backend holds. The helpers look up the first store's current audit anew on each call,
 * so they follow an audit that ends or begins in the middle of a test. Tests change the backend's
 * world directly to play a colleague, an approval or a new audit, and count the calls of the save
 * mutation to tell whether anything was sent.
 */
import { act } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { auditsOf, type Audit } from '../../../../backend/features/storeAudit/auditsOf';
import { openScreen } from '../../../../jest/openScreen';
import { leaveOut, showCode } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const SAVE = 'UpdateDifferenceQuantityItemMutation';
const APPROVED = 2;
/**
 * Far ahead, so that it differs from the times of counts made at the backend's own present.
 */
const LATER = '2099-01-01 08:00:00';

/**
 * Asserts that an audit is running: a test that ends it must start another before it uses this,
 * lineOf or counted again.
 */
const auditOf = (): Audit => {
  const { world } = current.backend;
  return auditsOf(world).currentOf(world.stores[0]!)!;
};
const lineOf = (sku: string) => auditOf().lines.find(({ product }) => product.erp_sku === sku)!;
/**
 * Gives undefined for a product without a result, which is how a test sees that nothing was saved.
 */
const counted = (sku: string) =>
  lineOf(sku).lastResult?.storeAuditItemUnits.map(({ count_stock_quantity }) => count_stock_quantity);

/**
 * Fits only a product without a result: a counted one shows its result first, and the wait for the
 * save button would find none.
 */
async function openCount(sku: string) {
  const app = await openScreen('CHECK_SUM_NEW_SCREEN');
  await app.tap('KIỂM KÊ');
  await showCode(sku);
  await app.see('Cập nhật');
  return app;
}

test('a count is saved once, though its answer got lost, and the audit’s figures follow', async () => {
  const app = await openCount('P00002');
  await app.tap('Thêm một: SL tại cửa hàng, Hộp');
  await app.type('SL tại cửa hàng, Vỉ', '12');
  leaveOut('employee_id');
  current.backend.fail(SAVE, 'lost', 1);
  await app.tap('Cập nhật');
  await app.see('Bạn đã cập nhật thành công');
  // The answer was lost but the count had arrived. One call means that it was recognised in the
  // backend and not sent again.
  expect(current.backend.calls(SAVE)).toHaveLength(1);
  // One tap makes 1 Hộp, 12 is typed for Vỉ, and the third unit goes out as 0 though nobody
  // touched it.
  expect(counted('P00002')).toEqual([1, 12, 0]);

  await app.tap('OK');
  await app.goBack();
  await app.see('16');
});

test('what a colleague counted meanwhile is replaced only after a yes', async () => {
  const app = await openCount('P00002');
  await app.type('SL tại cửa hàng, Hộp', '5');
  const { world } = current.backend;
  const line = lineOf('P00002');
  // Only the first unit is counted here, so this result has one number where the phone sends
  // three.
  const theirs = [{ product_variant_id: line.product.units[0]!.db_id, count_stock_quantity: 3 }];
  auditsOf(world).count(auditOf().store, line, world.people.storeManager, theirs, world.now());
  line.lastResult!.audit_time = LATER;

  await app.tap('Cập nhật');
  await app.see(/Trần Minh Khoa đã kiểm sản phẩm này/);
  // The refusal keeps the colleague's result, and the head of the open entry now names them.
  await app.tap('Không');
  await app.gone(/đã kiểm sản phẩm này/);
  await app.see('Người kiểm: Trần Minh Khoa');
  expect(counted('P00002')).toEqual([3]);

  await app.tap('Cập nhật');
  await app.tap('Thay số đếm');
  await app.see('Bạn đã cập nhật thành công');
  // The result is replaced as a whole: the colleague's single 3 gives way to three numbers, with 0
  // for the units left alone.
  expect(counted('P00002')).toEqual([5, 0, 0]);
});

test('the list shows a colleague’s count that its product has shown', async () => {
  const app = await openScreen('CHECK_SUM_NEW_SCREEN');
  await app.tap('Danh sách SKU');
  await app.see('P00002');
  const { world } = current.backend;
  // Happens after the list has loaded, so the list can learn of it only through the product's own
  // screen.
  auditsOf(world).count(auditOf().store, lineOf('P00002'), world.people.areaManager, [], world.now());
  await app.tap('P00002');
  await app.see('Kiểm lại');
  await app.goBack();
  await app.see(new RegExp(world.people.areaManager.name));
});

test('an approval that was given meanwhile is not undone unasked', async () => {
  const app = await openScreen('CHECK_SUM_NEW_SCREEN');
  await app.tap('KIỂM KÊ');
  await showCode('P00003');
  await app.tap('Kiểm lại');
  await app.type('SL tại cửa hàng, Hộp', '5');
  // Changed in the backend alone, while the open entry still holds the result as it was before the
  // approval.
  lineOf('P00003').lastResult!.status = APPROVED;
  await app.tap('Cập nhật');
  await app.see(/Kết quả đó đã được duyệt/);
  await app.tap('Không');
  expect(lineOf('P00003').lastResult!.status).toBe(APPROVED);
  expect(current.backend.calls(SAVE)).toHaveLength(0);
});

// With 'ignored' the count never took effect, so the product has no result and an error is shown.
// With 'nothing' it was saved and only the answer was empty: a further look finds 7, 0, 0 and
// reports success.
test.each([
  ['ignored', 'Xảy ra lỗi không xác định', undefined],
  ['nothing', 'Bạn đã cập nhật thành công', [7, 0, 0]],
] as const)('an empty answer to a count is looked into: %s', async (failure, message, counts) => {
  const app = await openCount('P00002');
  await app.type('SL tại cửa hàng, Hộp', '7');
  current.backend.fail(SAVE, failure, 1);
  await app.tap('Cập nhật');
  await app.see(message);
  expect(counted('P00002')).toEqual(counts);
});

test('a count lands in the audit that runs when it is saved, and in none once that has ended', async () => {
  const app = await openCount('P00002');
  // An end in the past leaves the store without a running audit, so the look before the save fails
  // and no mutation is sent.
  auditOf().end_time = '2020-01-01';
  await app.tap('Cập nhật');
  await app.see(/Hiện không có đợt kiểm kê nào của cửa hàng HCM001/);
  expect(current.backend.calls(SAVE)).toHaveLength(0);

  // The next audit begins, in which nobody has counted the product yet.
  const { world } = current.backend;
  const next = auditsOf(world).pastOf(world.stores[0]!)[1]!;
  // Moving its end far ahead makes this past audit the running one, and lineOf below already reads
  // from it.
  next.end_time = '2099-01-01';
  lineOf('P00002').lastResult = null;
  await app.tap('OK');
  await app.tap('Cập nhật');
  await app.see('Bạn đã cập nhật thành công');
  // The entry was opened under the audit that ended, so this id shows that the audit is looked up
  // at the time of saving.
  expect(current.backend.calls(SAVE).at(-1)?.variables).toMatchObject({ store_audit_id: next.db_id });
});

test('a count goes to the store in which the product was found, though the phone is in another by then', async () => {
  const app = await openScreen('CHECK_SUM_NEW_SCREEN');
  await app.tap('KIỂM KÊ');
  await showCode('P00003');
  await app.see('Kiểm lại');
  const { world } = current.backend;
  const { db_id, code } = world.stores[1]!;
  // Switches the phone to the second store between finding the product and counting it. The
  // product carries its own store along, and counted still reads the first one.
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data: { db_id, code } })));
  await app.tap('Kiểm lại');
  await app.type('SL tại cửa hàng, Hộp', '5');
  await app.tap('Cập nhật');
  await app.see('Bạn đã cập nhật thành công');
  expect(counted('P00003')).toEqual([5, 0, 0]);
});

test('who counts a colleague’s product again no longer finds it among theirs', async () => {
  const { name } = current.backend.world.people.storeManager;
  // Needs a product last counted by the colleague, so that a new count by the phone's user takes
  // it out of the filtered list.
  const { product } = auditOf().lines.find(({ lastResult }) => lastResult?.audit_user?.name === name)!;
  const app = await openScreen('CHECK_SUM_NEW_SCREEN');
  await app.tap('Danh sách SKU');
  await app.tap('Bộ lọc');
  await app.tap(name);
  await app.tap('Áp dụng bộ lọc');
  await app.gone('P00002');
  await app.tap(product.erp_sku);
  await app.tap('Kiểm lại');
  await app.tap('Cập nhật');
  await app.tap('OK');
  await app.see('Danh sách SKU');
  await app.gone(product.erp_sku);
});

test('what was counted just now is found among the counted products, though there are pages of them', async () => {
  const { world } = current.backend;
  // P00002 is filtered out before the slice, so it can't be among the 45 and stays uncounted until
  // the test scans it.
  for (const line of auditOf()
    .lines.filter(({ product }) => product.erp_sku !== 'P00002')
    .slice(0, 45))
    auditsOf(world).count(auditOf().store, line, world.people.storeManager, [], world.now());
  const app = await openScreen('CHECK_SUM_NEW_SCREEN');
  await app.tap('Danh sách SKU');
  await app.tap('Bộ lọc');
  await app.tap('Đã kiểm');
  await app.tap('Áp dụng bộ lọc');
  await app.gone('P00002');
  await app.see('P00003');
  await app.tap('KIỂM KÊ');
  await showCode('P00002');
  await app.tap('Cập nhật');
  await app.tap('OK');
  await app.goBack();
  await app.see('P00002');
});

test('a count that was entered is given up only after a yes', async () => {
  const app = await openCount('P00002');
  await app.type('SL tại cửa hàng, Hộp', '5');
  await app.goBack();
  // The first question is declined and the entry stays open; the second one is accepted and leads
  // back to the scanner.
  await app.tap('Hủy');
  await app.tap('Đóng');
  await app.tap('Đồng ý');
  expect(app.topRoute().routeName).toBe('SCAN_PRODUCT_CHECK_SUM_SCREEN');
});

test('a counted product shows its result; counted again, it leads back to the scanner', async () => {
  const app = await openScreen('CHECK_SUM_NEW_SCREEN');
  await app.tap('KIỂM KÊ');
  await showCode('P00003');
  await app.see(/Người kiểm/);
  await app.tap('Kiểm lại');
  await app.see('SL tại cửa hàng, Hộp');
  await app.goBack();
  // The entry took the place of the result screen, so one step back passes over the result. The
  // scanner must then still read a new code.
  expect(app.topRoute().routeName).toBe('SCAN_PRODUCT_CHECK_SUM_SCREEN');
  await showCode('unknown');
  await app.see(/Mã QR không hợp lệ/);
});
