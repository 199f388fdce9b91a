import { auditsOf, type Audit } from '../../../../backend/features/storeAudit/auditsOf';
import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn, loseNetworkAfter } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend('storeManager');
const [COUNTED, APPROVED] = [1, 2];
const APPROVE = 'ApproveDifferenceQuantityItemMutation';

const auditOf = (): Audit => {
  const { world } = current.backend;
  return auditsOf(world).currentOf(world.stores[0]!)!;
};
const lineOf = (sku: string) => auditOf().lines.find(({ product }) => product.erp_sku === sku)!;
const statusOf = (sku: string) => lineOf(sku).lastResult?.status;

/** Somebody counts a product again, on another phone. */
function recount(sku: string) {
  const { world } = current.backend;
  const line = lineOf(sku);
  const counted = [{ product_variant_id: line.product.units[0]!.db_id, count_stock_quantity: 99 }];
  auditsOf(world).count(auditOf().store, line, world.people.pharmacist, counted, world.now());
}

const openCounted = async () => {
  const app = await openScreen('LIST_CHECK_SUM_NORMAL_ADMIN_SCREEN');
  await app.see('P00003');
  await app.tap('Danh sách đã kiểm');
  await app.see('Danh sách SKU đã kiểm');
  return app;
};

test('a difference is approved and the approval taken back, each once though its answer got lost', async () => {
  const app = await openCounted();
  await app.tap('P00003');
  current.backend.fail(APPROVE, 'lost', 1);
  await app.tap('Duyệt');
  await app.see('Bạn đã duyệt thành công');
  expect(current.backend.calls(APPROVE)).toHaveLength(1);
  expect(statusOf('P00003')).toBe(APPROVED);
  await app.tap('OK');

  current.backend.fail('RevertApprovalDifferenceQuantityItemMutation', 'lost', 1);
  await app.tap('Duyệt Lại');
  await app.see('Kiểm lại');
  expect(statusOf('P00003')).toBe(COUNTED);
});

test('what was approved looks approved, though the network went right after', async () => {
  const app = await openCounted();
  await app.tap('P00003');
  loseNetworkAfter(APPROVE);
  await app.tap('Duyệt');
  await app.see('Bạn đã duyệt thành công');
  await app.tap('OK');
  await app.see('Duyệt Lại');
});

test('what is ticked is approved at once, and no tick outlives that or a filter', async () => {
  const app = await openCounted();
  await app.tap('Chọn nhiều');
  await app.tap(`Chọn ${lineOf('P00003').product.name}`);
  await app.tap(`Chọn ${lineOf('P00005').product.name}`);
  current.backend.fail(APPROVE, 'offline', 1);
  await app.tap('Duyệt nhiều (2)');
  await app.see('Lỗi kết nối');
  await app.tap('OK');
  await app.tap('Duyệt nhiều (2)');
  await app.tap('OK');
  expect([statusOf('P00003'), statusOf('P00005')]).toEqual([APPROVED, APPROVED]);
  expect(current.backend.calls('CheckProductStoreAuditQuery')).toHaveLength(0);
  await app.see('Duyệt nhiều');

  await app.tap(`Chọn ${lineOf('P00007').product.name}`);
  await app.see('Duyệt nhiều (1)');
  await app.tap('Bộ lọc');
  await app.tap('Chênh lệch');
  await app.tap('Áp dụng bộ lọc');
  await app.see('Duyệt nhiều');
  expect(statusOf('P00007')).toBe(COUNTED);
});

test('what the current audit has not counted is not approved, nor said to be', async () => {
  const app = await openCounted();
  await app.tap('Chọn nhiều');
  await app.tap(`Chọn ${lineOf('P00003').product.name}`);
  await app.tap(`Chọn ${lineOf('P00005').product.name}`);
  // What is about to be approved stays in sight.
  await app.tap('Chọn nhiều');
  await app.see(`Chọn ${lineOf('P00003').product.name}`);
  expect(app.sees(`Chọn ${lineOf('P00007').product.name}`)).toBe(false);

  lineOf('P00003').lastResult = null;
  await app.tap('Duyệt nhiều (2)');
  await app.see(/Amoxicillin 500mg: chưa kiểm trong đợt hiện tại/);
  expect(current.backend.calls(APPROVE)).toHaveLength(0);
  await app.tap('Duyệt');
  await app.see('Đã duyệt 1 sản phẩm');
  expect(statusOf('P00005')).toBe(APPROVED);
});

test('an approval that a colleague has taken back is shown so', async () => {
  const app = await openCounted();
  await app.tap('P00001');
  await app.see('Duyệt Lại');
  lineOf('P00001').lastResult!.status = COUNTED;
  await app.tap('Duyệt Lại');
  await app.see(/^Paracetamol 500mg: .*, chưa duyệt/);
  await app.tap('Đóng');
  await app.see('Kiểm lại');
  expect(current.backend.calls('RevertApprovalDifferenceQuantityItemMutation')).toHaveLength(0);
});

test.each([
  { answer: 'Xem lại', status: COUNTED },
  { answer: 'Duyệt', status: APPROVED },
])('a count that the supervisor has not seen is approved only after a yes: $answer', async (expected) => {
  const app = await openCounted();
  await app.tap('P00003');
  await app.see('Duyệt');
  recount('P00003');
  lineOf('P00003').lastResult!.audit_time = '2099-01-01 08:00:00';
  await app.tap('Duyệt');
  await app.see(/Nguyễn Thị Thu Hà kiểm lúc 08:00, 01-01-2099/);
  await app.tap(expected.answer);
  await app.gone(/kiểm lúc/);
  if (expected.status === APPROVED) await app.see('Bạn đã duyệt thành công');
  expect(statusOf('P00003')).toBe(expected.status);
});

test('what a colleague has counted again and approved is not said to be one’s own approval, but shown', async () => {
  const app = await openCounted();
  await app.tap('P00003');
  await app.see('Duyệt');
  recount('P00003');
  lineOf('P00003').lastResult!.status = APPROVED;
  await app.tap('Duyệt');
  await app.see(/^Amoxicillin 500mg: Nguyễn Thị Thu Hà kiểm lúc .*, đã duyệt$/);
  await app.tap('OK');
  await app.see('Duyệt Lại');
  await app.see(new RegExp(`^${lineOf('P00003').lastResult!.difference_quantity} `));
  expect(current.backend.calls(APPROVE)).toHaveLength(0);
});

test('of several, only those count as approved that were not yet', async () => {
  const app = await openCounted();
  await app.tap('Chọn nhiều');
  await app.tap(`Chọn ${lineOf('P00003').product.name}`);
  await app.tap(`Chọn ${lineOf('P00005').product.name}`);
  lineOf('P00003').lastResult!.status = APPROVED;
  await app.tap('Duyệt nhiều (2)');
  await app.see(/^Amoxicillin 500mg: .*, đã duyệt/);
  await app.tap('Duyệt');
  await app.see('Đã duyệt 1 sản phẩm');
  expect(statusOf('P00005')).toBe(APPROVED);
});

test('of several, the one that has left the audit is named, and the others are still ticked', async () => {
  const app = await openCounted();
  const { name } = lineOf('P00003').product;
  await app.tap('Chọn nhiều');
  await app.tap(`Chọn ${name}`);
  await app.tap(`Chọn ${lineOf('P00005').product.name}`);
  auditOf().lines.splice(auditOf().lines.indexOf(lineOf('P00003')), 1);
  await app.tap('Duyệt nhiều (2)');
  await app.see(`${name} không có trong đợt kiểm kê hiện tại`);
  await app.tap('OK');
  await app.tap('Duyệt nhiều (1)');
  await app.see('Đã duyệt 1 sản phẩm');
  expect(statusOf('P00005')).toBe(APPROVED);
});

test.each([
  ['ignored', 'Xảy ra lỗi không xác định', COUNTED],
  ['nothing', 'Bạn đã duyệt thành công', APPROVED],
] as const)('an empty answer to an approval is looked into: %s', async (failure, message, status) => {
  const app = await openCounted();
  await app.tap('P00003');
  current.backend.fail(APPROVE, failure, 1);
  await app.tap('Duyệt');
  await app.see(message);
  expect(statusOf('P00003')).toBe(status);
});

test('after an approval of which nobody can tell, product and list show how it stands', async () => {
  const app = await openCounted();
  await app.tap('P00003');
  await app.see('Duyệt');
  const { backend } = current;
  backend.fail(APPROVE, 'lost', 1);
  await app.tap('Duyệt');
  while (backend.calls(APPROVE).length === 0) await new Promise(setImmediate);
  backend.fail('CheckProductStoreAuditQuery', 'offline', 1);
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('OK');
  await app.see('Duyệt Lại');
  await app.goBack();
  await app.see('Đã duyệt');
});

test('a supervisor’s own count waits while its product is looked at, and is not lost without a question', async () => {
  const app = await openCounted();
  await app.tap('P00003');
  await app.tap('Kiểm lại');
  await app.type('SL tại cửa hàng, Hộp', '41');
  await app.goBack();
  await app.tap('Duyệt');
  await app.see(/^Số bạn vừa kiểm lại chưa được lưu/);
  await app.tap('Xem lại');
  expect(lineOf('P00003').lastResult?.status).toBe(1);
  await app.goBack();
  await app.tap('Hủy');
  await app.tap('Kiểm lại');
  await app.tap('Cập nhật');
  await app.tap('OK');
  expect(lineOf('P00003').lastResult?.storeAuditItemUnits[0]?.count_stock_quantity).toBe(41);
  await app.see('Duyệt');
  await app.goBack();
  await app.see('Danh sách SKU đã kiểm');
});

test('what a colleague has counted again shows when the phone comes out of a pocket', async () => {
  const app = await openCounted();
  await app.tap('P00003');
  await app.see('Duyệt');
  recount('P00003');
  const clock = jest.spyOn(Date, 'now');
  await leaveAndReturn(() => void clock.mockReturnValue(Date.now() + 3_600_000));
  clock.mockRestore();
  await app.see(`${lineOf('P00003').lastResult!.difference_quantity} Viên`);
});

test('a count that goes on after one’s own begins with what a colleague has counted since', async () => {
  const app = await openCounted();
  await app.tap('P00003');
  await app.tap('Kiểm lại');
  await app.type('SL tại cửa hàng, Hộp', '3');
  await app.tap('Cập nhật');
  await app.see('Bạn đã cập nhật thành công');
  await app.tap('OK');
  recount('P00003');
  await app.tap('Duyệt');
  await app.tap('Xem lại');
  await app.tap('Kiểm lại');
  await app.type('SL tại cửa hàng, Vỉ', '1');
  await app.tap('Cập nhật');
  await app.see('Bạn đã cập nhật thành công');
  const [boxes] = lineOf('P00003').lastResult!.storeAuditItemUnits;
  expect(boxes!.count_stock_quantity).toBe(99);
});
