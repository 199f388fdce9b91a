import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

beforeEach(() => setToday('2026-03-18T10:30:00+07:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend();

const LIQUIDATION = 'GET /liquidation/employees/liquidation-bonus';
const TARGETS = 'GET /commissions/commissions/target-dates';

test('three months of bonuses open to their days', async () => {
  const app = await openScreen('StaffCommissionScreen');
  await app.see('Tháng 01-2026');
  await app.tap('Tháng 02-2026');
  await app.see('28-02-2026');
  await app.see('01-02-2026');
});

test('an unknown liquidation bonus is no 0', async () => {
  current.backend.fail(LIQUIDATION, 'offline');
  const app = await openScreen('StaffCommissionScreen');
  await app.see('Lỗi kết nối');
  await app.see('—');
  expect(app.sees('0 đ')).toBe(false);
  current.backend.mend();
  await app.tap('Thử lại');
  await app.gone('—');
});

test.each([{ details: null }, null])('%j is a bonus of nothing, not a failure', async (record) => {
  const send = global.fetch;
  global.fetch = (address, options) =>
    String(address).includes('/liquidation-bonus')
      ? Promise.resolve(Response.json({ meta: { code: 200 }, data: { record } }))
      : send(address, options);
  const app = await openScreen('StaffCommissionScreen');
  await app.see('0 đ');
  expect(app.sees('Lỗi kết nối')).toBe(false);
});

test('a month’s targets are asked for when it is first opened, and again only after a failure', async () => {
  current.backend.fail(TARGETS, 'offline', 1);
  const app = await openScreen('StaffCommissionScreen');
  await app.tap('Doanh thu');
  const month = 'Tháng 02-2026';
  await app.tap(month);
  await app.see('Lỗi kết nối');
  await app.tap(month);
  await app.tap(month);
  await app.see('Thưởng tạm tính');
  await app.tap(month);
  await app.tap(month);
  await app.see('Thưởng tạm tính');
  expect(current.backend.calls(TARGETS)).toHaveLength(2);

  await app.tap('Xem từng ngày');
  await app.see(/^\+ [\d.]+đ$/);
  await app.goBack();
  await app.gone(/^\+ [\d.]+đ$/);
  expect(app.openRoutes().at(-1)).toBe('StaffCommissionScreen');
});

test('an open month has the targets and the bonus of now, too, when its revenue is loaded again', async () => {
  const app = await openScreen('StaffCommissionScreen');
  await app.tap('Doanh thu');
  await app.tap('Tháng 03-2026');
  await app.see(/^18-03-2026/);
  expect(app.sees(/^19-03-2026/)).toBe(false);
  await leaveAndReturn(() => setToday('2026-03-19T10:30:00+07:00'));
  await app.see(/^19-03-2026/);
});
