import { openScreen } from '../../../../jest/openScreen';
import { leaveOut } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

jest.mock('@/components/utils/checkDevice', () => ({ checkDevice: jest.fn(async () => false) }));
withBackend();

test.each([
  ['lacks a day', 'liquidation-bonus', { details: [null, { date: '2026-01-05', total: 1234 }] }, '1.234đ'],
  ['makes no sense', 'liquidation-bonus', { details: 'Không có dữ liệu' }, 'Chưa tải được'],
  ['has no amount', 'date-estimate', {}, 'Chưa có thông tin'],
])('a bonus that %s costs home no more than that', async (_, call, record, bonus) => {
  // The fault is meant. Where home is slow, the test would else fail of it.
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(globalThis, 'reportError').mockImplementation();
  const reach = global.fetch;
  global.fetch = async (address, options) =>
    String(address).includes(call)
      ? new Response(JSON.stringify({ data: { record } }))
      : reach(address, options);
  const app = await openScreen('Home');
  await app.see(bonus);
  await app.see('POG');
});

test('a result of the store that comes without its percentage is no 0%', async () => {
  leaveOut('percentKPI');
  const app = await openScreen('Home');
  await app.see(/^Doanh thu: /);
  expect(app.sees('0% KPI')).toBe(false);
});
