import { COUNTED, countPeriodsOf, REPORTED } from '../../../../backend/features/stockCount/countPeriodsOf';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend('storeManager');

/** The first of the list: nobody has confirmed yet that some of it is missing. */
const NAME = 'Cồn 70 độ 500ml';
const periods = () => countPeriodsOf(current.backend.world).of(current.backend.world.stores[0]!);
const line = () => periods()[0]!.lines.find(({ product }) => product.name === NAME)!;

test('a difference is confirmed, then seen to, and leaves the list', async () => {
  const app = await openScreen('ConfirmWrongCheckSumScreen');
  await app.tap(NAME);
  await app.tap('Xác nhận');
  await app.see(`Bạn có chắc chắn muốn xác nhận sản phẩm ${NAME} bị sai sót`);
  current.backend.fail('ReportStoreCheckInventoryItemMutation', 'lost');
  await app.tap('Đồng ý');
  await app.tap('OK');
  expect(current.backend.calls('ReportStoreCheckInventoryItemMutation')).toHaveLength(1);

  await app.tap('Đã xử lý');
  await app.tap('Đồng ý');
  await app.tap('OK');
  expect(app.sees('Đã xử lý')).toBe(false);
  expect(line().isSettled).toBe(true);
  await app.goBack();
  await app.see('P00020');
  await app.gone(NAME);
});

test('a difference that was seen to can no more be, though the list cannot load again', async () => {
  for (const other of periods().flatMap(({ lines }) => lines)) other.isSettled = other !== line();
  line().db_status = REPORTED;
  const app = await openScreen('ConfirmWrongCheckSumScreen');
  await app.tap('Đã xử lý');
  current.backend.fail('ConfirmWrongCheckSumScreenQuery', 'offline');
  await app.tap('Đồng ý');
  await app.tap('OK');
  await app.see('Thử lại');
  expect(app.sees('Đã xử lý')).toBe(false);
  current.backend.mend();
  await app.tap('Thử lại');
  await app.gone(NAME);
});

test('who comes second hears of it, and sees the product as it is now', async () => {
  const app = await openScreen('DetailCheckSumLostScreen', { id: line().db_id });
  await app.see('Xác nhận');
  line().db_status = REPORTED;
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.tap('Đóng');
  await app.see('Đã xử lý');
  expect(current.backend.calls('ReportStoreCheckInventoryItemMutation')).toHaveLength(0);
});

test('a recount that the screen did not show yet is shown before it can be confirmed', async () => {
  const app = await openScreen('ConfirmWrongCheckSumScreen');
  await app.tap(NAME);
  await app.see('Xác nhận');
  const [unit] = line().storeCheckInventoryUnits;
  unit!.count_stock_quantity += 500;
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see(/Số lượng của sản phẩm này vừa thay đổi/);
  expect(line().db_status).toBe(COUNTED);
  await app.tap('Đóng');
  await app.see(String(unit!.count_stock_quantity));
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('Đã xác nhận sai lệch');
});
