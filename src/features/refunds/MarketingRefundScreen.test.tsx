/*
 * Runs the refund screen as an area manager and checks both the amounts shown and the store and
 * month asked of the backend. The tests choose a month, change the store with a failed load in
 * between, and pick a store the service refuses.
 */
import dayjs from 'dayjs';

import { openScreen } from '../../../jest/openScreen';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend('areaManager');

const thisMonth = dayjs();
const MONTH_FIELD = /^Chọn tháng: /;
const asked = () => current.backend.calls('RefundAmountQuery').map(({ variables }) => variables);

test('the month is taken over on "OK" only, and its amounts add up', async () => {
  const app = await openScreen('MARKETING_REFUND_SCREEN');
  await app.see(`Tiền tháng ${thisMonth.format('MM/YYYY')}`);
  await app.tap(MONTH_FIELD);
  await app.tap('Năm trước');
  await app.tap('Tháng 2');
  // Going back drops the month picked in the sheet, so no second request is made.
  await app.goBack();
  await app.see(`Chọn tháng: ${thisMonth.format('MM/YYYY')}`);
  expect(asked()).toEqual([{ store_id: 101, month: thisMonth.format('YYYY-MM-01') }]);

  await app.tap(MONTH_FIELD);
  await app.tap('Năm trước');
  await app.tap('Tháng 2');
  await app.tap('OK');
  await app.see(`Tiền tháng 02/${thisMonth.year() - 1}`);
  // One request from opening and one for the confirmed month, which is sent as its first day.
  expect(asked()).toHaveLength(2);
  expect(asked()[1]).toEqual({ store_id: 101, month: `${thisMonth.year() - 1}-02-01` });
});

test('another store’s amounts replace the former ones, or nothing does when they fail to load', async () => {
  const app = await openScreen('MARKETING_REFUND_SCREEN');
  await app.see('Tiền theo tuần');
  // Set after the first store's amounts have come, so it hits the request for the second store.
  current.backend.fail('RefundAmountQuery', 500, 1);
  const [, second] = current.backend.world.stores;
  await app.tap('Cập nhật cửa hàng');
  await app.type('Nhập mã cửa hàng', second!.code);
  await app.tap(second!.code);
  await app.see(`${second!.code} - ${second!.name}`);
  await app.see('Thử lại');
  // The former store's amounts must not stand under the new store's name.
  expect(app.sees('Tiền theo tuần')).toBe(false);
  await app.tap('Thử lại');
  await app.see('Tiền theo tuần');
  expect(asked().at(-1)).toMatchObject({ store_id: 102 });
  // The choice holds for this screen; the employee's own store is still 101.
  expect(app.store.getState().user.store?.db_id).toBe(101);
});

test('a store that somebody else is in charge of is refused in the service’s words', async () => {
  const app = await openScreen('MARKETING_REFUND_SCREEN');
  const other = current.backend.world.stores.at(-1)!;
  await app.tap('Cập nhật cửa hàng');
  await app.type('Nhập mã cửa hàng', other.code);
  await app.tap(other.code);
  await app.see(/Bạn không phụ trách cửa hàng này/);
});
