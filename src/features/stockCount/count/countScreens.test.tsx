import { act, screen, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { countPeriodsOf, REPORTED } from '../../../../backend/features/stockCount/countPeriodsOf';
import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn, leaveOut, showCode } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const SAVE = 'UpdateStoreCheckMutation';

const periods = () => countPeriodsOf(current.backend.world).of(current.backend.world.stores[0]!);
/** The current period's line of a product. */
const lineOf = (sku: string) => periods()[0]!.lines.find(({ product }) => product.erp_sku === sku)!;
const countsOf = (sku: string) =>
  lineOf(sku).storeCheckInventoryUnits.map((unit) => unit.count_stock_quantity);

async function openScanner() {
  const app = await openScreen('CheckSumTest');
  await app.tap('KIỂM KÊ');
  return app;
}

/** Somebody else counts the same product on another phone. */
function countElsewhere(sku: string) {
  const { world } = current.backend;
  const line = lineOf(sku);
  for (const unit of line.storeCheckInventoryUnits) unit.count_stock_quantity = 1;
  Object.assign(line, { db_status: 1, check_time: '2026-03-04 08:15:00', user: world.people.storeManager });
}

test('a count starts from what the ERP holds, and can be typed; back at the scanner the next one follows', async () => {
  const app = await openScanner();
  await showCode('P00003');
  await app.type('SL tại cửa hàng, Vỉ', '-12');
  await app.type('SL tại cửa hàng, Viên', '');
  await app.tap('Cập nhật');
  await app.tap('OK');
  expect(countsOf('P00003')).toEqual([3, 0, 0]);

  await showCode('P00004');
  await app.see('Cetirizin 10mg');
});

test('a stock that the ERP has below zero is counted from zero', async () => {
  lineOf('P00003').storeCheckInventoryUnits[0]!.stock_quantity = -3;
  const app = await openScanner();
  await showCode('P00003');
  await app.tap('Cập nhật');
  await app.tap('OK');
  expect(countsOf('P00003')).toEqual([0, 6, 9]);
});

test('a count that was left for a customer starts from what the ERP holds after that', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const app = await openScanner();
  await showCode('P00003');
  await app.see('Cập nhật');
  lineOf('P00003').storeCheckInventoryUnits[0]!.stock_quantity = 2;
  current.backend.fail('getStoreCheckInventoryItemMutation', 'offline', 1);
  await leaveAndReturn(() => setToday('2026-03-04T09:10:00+07:00'));
  await app.see('Cập nhật');
  await leaveAndReturn(() => setToday('2026-03-04T09:20:00+07:00'));
  await app.tap('Cập nhật');
  await app.tap('OK');
  expect(countsOf('P00003')).toEqual([2, 6, 9]);
});

test('a count whose answer got lost is known to be saved', async () => {
  const app = await openScanner();
  await showCode('P00003');
  leaveOut('employee_id');
  current.backend.fail(SAVE, 'lost');
  await app.tap('Cập nhật');
  await app.see('Cập nhật thành công');
  await app.tap('OK');
  expect(current.backend.calls(SAVE)).toHaveLength(1);
});

test('a count that could not be sent stays as it was entered', async () => {
  const app = await openScanner();
  await showCode('P00003');
  await app.tap('Thêm một: SL tại cửa hàng, Hộp');
  current.backend.fail(SAVE, 'offline', 1);
  await app.tap('Cập nhật');
  await app.tap('Đóng');
  await app.tap('Cập nhật');
  await app.tap('OK');
  expect(countsOf('P00003')).toEqual([4, 6, 9]);
});

test.each([
  // On the list from the beginning, and new on it.
  { sku: 'P00003', unit: 'Vỉ', counts: [3, 12, 9] },
  { sku: 'P00030', unit: 'Hộp', counts: [12] },
])('a colleague who counted $sku first is overruled only by a yes; a no keeps both counts', async (line) => {
  const app = await openScanner();
  await showCode(line.sku);
  await app.type(`SL tại cửa hàng, ${line.unit}`, '12');
  countElsewhere(line.sku);
  await app.tap('Cập nhật');
  await app.see(/Trần Minh Khoa đã kiểm sản phẩm này lúc 08:15, 04-03-2026/);
  await app.tap('Không');
  await app.gone(/đã kiểm sản phẩm này/);
  expect(countsOf(line.sku)).toEqual(line.counts.map(() => 1));

  await app.tap('Cập nhật');
  await app.tap('Thay số đếm');
  await app.tap('OK');
  await app.see(/Hướng camera/);
  expect(countsOf(line.sku)).toEqual(line.counts);
});

test('a listed product that a colleague has counted meanwhile shows their count, and so does the list', async () => {
  const app = await openScreen('CheckSumTest');
  await app.tap('Danh sách SKU');
  await app.see('Amoxicillin 500mg');
  countElsewhere('P00003');
  await app.tap('Amoxicillin 500mg');
  await app.see('Kiểm lại');
  expect(screen.getAllByText('1')).toHaveLength(3);
  await app.goBack();
  await app.see('Tên: Trần Minh Khoa');
});

test('one’s own count from a second phone is not replaced unasked either', async () => {
  const app = await openScanner();
  await showCode('P00003');
  await app.see('Cập nhật');
  countElsewhere('P00003');
  lineOf('P00003').user = current.backend.world.people.pharmacist;
  await app.tap('Cập nhật');
  await app.see(/Nguyễn Thị Thu Hà đã kiểm sản phẩm này lúc 08:15/);
  expect(current.backend.calls(SAVE)).toHaveLength(0);
});

test.each(['KIỂM KÊ', 'Danh sách SKU'])(
  'a count that came just before “Kiểm lại” is not replaced unasked: %s',
  async (way) => {
    Object.assign(lineOf('P00003'), { db_status: 1, check_time: '2026-03-04 07:00:00' });
    const app = await openScreen('CheckSumTest');
    await app.tap(way);
    if (way === 'KIỂM KÊ') await showCode('P00003');
    else await app.tap('Amoxicillin 500mg');
    await app.see('Kiểm lại');
    countElsewhere('P00003');
    await app.tap('Kiểm lại');
    await app.tap('Cập nhật');
    await app.see(/Trần Minh Khoa đã kiểm sản phẩm này lúc 08:15/);
    expect(current.backend.calls(SAVE)).toHaveLength(0);
  },
);

test('a confirmed difference is not undone unasked by a recount', async () => {
  const app = await openScanner();
  await showCode('P00015');
  await app.tap('Kiểm lại');
  await app.type('SL tại cửa hàng, Chai', '41');
  lineOf('P00015').db_status = REPORTED;
  await app.tap('Cập nhật');
  await app.see(/Trạng thái hiện tại: Đã xác nhận/);
  await app.tap('Không');
  expect(lineOf('P00015').db_status).toBe(REPORTED);
});

test('after a lost answer and a failed look, the same count is not sent twice', async () => {
  const app = await openScanner();
  await showCode('P00003');
  const { backend } = current;
  backend.fail(SAVE, 'lost', 1);
  await app.tap('Cập nhật');
  while (backend.calls(SAVE).length === 0) await new Promise(setImmediate);
  backend.fail('CheckSumStockDetailQuery', 'offline', 1);
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  await app.tap('Cập nhật');
  await app.tap('OK');
  expect(backend.calls(SAVE)).toHaveLength(1);
});

test('what was counted is shown, and after a recount the new figures', async () => {
  const app = await openScanner();
  await showCode('P00015');
  await app.tap('Kiểm lại');
  await app.type('SL tại cửa hàng, Chai', '41');
  await app.tap('Cập nhật');
  await app.tap('OK');
  await app.see('Kiểm lại');
  await app.see('41');
});

test.each([
  { sku: 'P00003', unit: 'Hộp', counts: [5, 6, 9] },
  { sku: 'P00015', unit: 'Chai', counts: [8, 5] },
])('$sku is counted where it was found, though the phone is in another store by then', async (line) => {
  const app = await openScanner();
  await showCode(line.sku);
  await app.see(/^(Cập nhật|Kiểm lại)$/);
  const { db_id, code } = current.backend.world.stores[1]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data: { db_id, code } })));
  await waitFor(() => expect(app.store.getState().checksum.currentInventory?.db_id).toBe(db_id));
  if (app.sees('Kiểm lại')) await app.tap('Kiểm lại');
  await app.type(`SL tại cửa hàng, ${line.unit}`, '5');
  await app.tap('Cập nhật');
  await app.tap('OK');
  expect(countsOf(line.sku)).toEqual(line.counts);
});

test('a product that joins the list is counted too, and an unknown one is told', async () => {
  const app = await openScanner();
  await showCode('P00030');
  await app.tap('Cập nhật');
  await app.tap('OK');
  expect(lineOf('P00030').db_status).toBe(1);
  await showCode('X');
  await app.see('Mã QR không hợp lệ. Vui lòng cung cấp lại mã QR');
});

test.each(['P00003', 'P00030'])(
  'a count of %s that was entered is given up only after a yes',
  async (sku) => {
    const app = await openScanner();
    await showCode(sku);
    await app.tap(/^Thêm một: SL tại cửa hàng, (Hộp|Chai|Tuýp)/);
    await app.goBack();
    await app.see(/^Nội dung chưa lưu sẽ mất/);
    await app.tap('Hủy');
    await app.tap('Đóng');
    await app.tap('Đồng ý');
    await app.see(/Hướng camera/);
    expect(lineOf(sku)?.db_status ?? 0).toBe(0);
  },
);

test('a lost connection is not taken for a wrong code', async () => {
  const app = await openScanner();
  current.backend.fail('CheckSumGetProductByQuery', 'offline');
  await showCode('P00003');
  await app.see('Lỗi kết nối');
});

test('a name leads to the count as well', async () => {
  const app = await openScanner();
  await app.tap('Nhập mã SKU hoặc tên sản phẩm');
  await app.type('Nhập sku hoặc tên sản phẩm', 'amox');
  await app.tap('P00003');
  await app.see('Cập nhật');
});
