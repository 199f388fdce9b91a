import { financeAuditsOf } from '../../../backend/features/financeAudit/financeAuditsOf';
import { openScreen } from '../../../jest/openScreen';
import { leaveAndReturn, leaveOut } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';
import { getSeparateShipmentAndDate } from './getSeparateShipmentAndDate';

const current = withBackend('areaManager');
const VERDICT = 'UpdateStatusFinanceCheckInventoryCouchDBMutation';

const auditOf = (place: number) => {
  const { world } = current.backend;
  return financeAuditsOf(world).of(world.stores[place]!);
};
const region = (name: string) => auditOf(0).regions.find((one) => one.name === name)!;

async function openRegion(name: string) {
  const app = await openScreen('ChooseAuditStore');
  await app.tap('Xong');
  await app.tap(name);
  // Before the products are there, nobody can decide on them.
  await app.see(region(name).products[0]!.erp_sku);
  return app;
}

test('the own store’s audit is chosen at first, and only one that has begun can be opened', async () => {
  const app = await openScreen('ChooseAuditStore');
  await app.tap(/^Chọn cửa hàng: HCM001/);
  await app.tap(/^HCM002 - /);
  await app.tap('Xong');
  await app.see('Kỳ kiểm toán này chưa được bắt đầu');
  await app.tap('OK');
  await app.tap(/^Chọn cửa hàng: HCM002/);
  await app.tap(/^HCM003 - /);
  await app.tap('Xong');
  await app.see('Kệ vitamin');
});

test('without an audit there is nothing to choose, and a failed load can be tried again', async () => {
  current.backend.world.people.areaManager.stores.splice(0);
  current.backend.fail('AuditGraphqlGetInfoConnectionAndSessionAuditQuery', 'offline', 1);
  const app = await openScreen('ChooseAuditStore');
  await app.tap('Thử lại');
  await app.see('Chưa có thông tin task kiểm toán');
});

test('regions are found by name, also after a verdict, which is given once though its answer got lost', async () => {
  const app = await openScreen('ChooseAuditStore');
  await app.tap('Xong');
  await app.see('Quầy thuốc kê đơn');
  await app.type('Tên vùng...', 'KỆ V');
  await app.gone('Quầy thuốc kê đơn');
  await app.tap('Kệ vitamin');
  await app.see('P00011');
  leaveOut('confirmer_id');
  current.backend.fail(VERDICT, 'lost');
  await app.tap('Từ chối');
  await app.tap('Đồng ý');
  await app.tap('OK');
  await app.see('Đã từ chối');
  expect(app.sees('Quầy thuốc kê đơn')).toBe(false);
  expect(current.backend.calls(VERDICT)).toHaveLength(1);
  expect(region('Kệ vitamin').status).toBe(3);
});

test('regions that were counted while the phone was away are there when it comes back', async () => {
  const app = await openScreen('ChooseAuditStore');
  await app.tap('Xong');
  await app.see('Kệ vitamin');
  auditOf(0).regions.push({
    ...region('Kệ vitamin'),
    ...current.backend.world.newId('Region'),
    name: 'Tủ lạnh',
  });
  await leaveAndReturn(() => setToday(new Date(Date.now() + 3_600_000).toISOString()));
  await app.see('Tủ lạnh');
  jest.useRealTimers();
});

test.each([
  {
    happened: 'a colleague has decided',
    change: { status: 3 },
    said: /không còn chờ xác nhận. Trạng thái hiện tại: Đã từ chối/,
  },
  { happened: 'products have joined', change: { product_ids: ['FinanceProduct-1'] }, said: /vừa thay đổi/ },
])('where $happened meanwhile, nothing is sent', async ({ change, said }) => {
  const app = await openRegion('Kệ vitamin');
  Object.assign(region('Kệ vitamin'), change);
  await app.tap('Chấp nhận');
  await app.tap('Đồng ý');
  await app.see(said);
  expect(current.backend.calls(VERDICT)).toHaveLength(0);
  await app.tap('Đóng');
  if (change.status) await app.gone('Chấp nhận');
});

test('a quantity that changed after loading is shown before it can be accepted', async () => {
  const app = await openRegion('Kệ vitamin');
  region('Kệ vitamin').products[0]!.count_quantity[0]!.quantity = 77;
  await app.tap('Chấp nhận');
  await app.tap('Đồng ý');
  await app.see(/số lượng trong vùng vừa thay đổi/);
  expect(region('Kệ vitamin').status).toBe(1);
  await app.tap('Đóng');
  await app.see(/^77/);
  await app.tap('Chấp nhận');
  await app.tap('Đồng ý');
  await app.see('Đã chấp nhận Kệ vitamin');
  expect(region('Kệ vitamin').status).toBe(2);
});

test.each([
  ['ignored', 'Thao tác thất bại, xảy ra lỗi', 1],
  ['nothing', 'Đã chấp nhận Kệ vitamin', 2],
] as const)('an empty answer to a verdict is looked into: %s', async (failure, message, status) => {
  const app = await openRegion('Kệ vitamin');
  current.backend.fail(VERDICT, failure, 1);
  await app.tap('Chấp nhận');
  await app.tap('Đồng ý');
  await app.see(message);
  expect(region('Kệ vitamin').status).toBe(status);
});

test('a region that nobody submitted gets no verdict, and leaving the audit is asked about', async () => {
  const app = await openScreen('ChooseAuditStore');
  await app.tap('Xong');
  await app.tap('Kho sau quầy');
  await app.see('P00030');
  expect(app.sees('Chấp nhận')).toBe(false);
  await app.goBack();
  await app.goBack();
  await app.see('Bạn có chắc chắn muốn thoát kỳ kiểm toán này?');
  await app.goBack();
  expect(app.topRoute().routeName).toBe('ListRegionAuditScreen');
  await app.goBack();
  await app.tap('Đồng ý');
  expect(app.topRoute().routeName).toBe('ChooseAuditStore');
});

test('each unit shows its own count and scans; the count stands though the scans can’t be loaded', async () => {
  const [product] = region('Quầy thuốc kê đơn').products;
  const [boxes, strips] = product!.count_quantity;
  Object.assign(boxes!, { quantity: 4321 });
  Object.assign(strips!, { quantity: 1234 });
  product!.scans.forEach((scan, index) => (scan.barcode = `scan ${index}`));
  current.backend.fail('FinanceCheckInventoryProductTrackingCouchDBQuery', 'offline', 1);

  const app = await openRegion('Quầy thuốc kê đơn');
  await app.tap(product!.erp_sku);
  await app.see('4321');
  await app.tap('Thử lại');
  await app.see('scan 0');
  expect(app.sees('scan 3')).toBe(false);
  await app.tap(strips!.unit);
  await app.see('1234');
  await app.see('scan 3');
  expect(app.sees('scan 0')).toBe(false);
});

test.each([
  ['893;LO1;30/06/2028', '30/06/2028 - LO1'],
  ['893;LO1', '893;LO1'],
  ['893;;30/06/2028', '893;;30/06/2028'],
  ['', 'Không có thông tin'],
])('a scan of "%s" reads "%s"', (barcode, text) => {
  expect(getSeparateShipmentAndDate(barcode)).toBe(text);
});
