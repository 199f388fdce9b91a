import { countPeriodsOf, REPORTED } from '../../../../backend/features/stockCount/countPeriodsOf';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend('storeManager');

/** The first of the list: nobody has confirmed yet that some of it is missing. */
const NAME = 'Cồn 70 độ 500ml';
const line = () =>
  countPeriodsOf(current.backend.world)
    .of(current.backend.world.stores[0]!)[0]!
    .lines.find(({ product }) => product.name === NAME)!;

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
  expect(app.sees(NAME)).toBe(false);
});

test('who comes second hears of it, and sees the product as it is now', async () => {
  const app = await openScreen('DetailCheckSumLostScreen', { id: line().db_id, onRefreshItem: () => {} });
  await app.see('Xác nhận');
  line().db_status = REPORTED;
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.tap('Đóng');
  await app.see('Đã xử lý');
  expect(current.backend.calls('ReportStoreCheckInventoryItemMutation')).toHaveLength(0);
});
