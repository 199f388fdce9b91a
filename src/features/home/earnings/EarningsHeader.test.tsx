import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

jest.mock('@/components/utils/checkDevice', () => ({ checkDevice: jest.fn(async () => false) }));
withBackend();

test.each([
  ['lacks a day', [null, { date: '2026-01-05', total: 1234 }], '1.234đ'],
  ['makes no sense', 'Không có dữ liệu', 'Chưa tải được'],
])('a bonus that %s costs home no more than that', async (_, details, bonus) => {
  // The fault is meant. Where home is slow, the test would else fail of it.
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(globalThis, 'reportError').mockImplementation();
  const reach = global.fetch;
  global.fetch = async (address, options) =>
    String(address).includes('liquidation-bonus')
      ? new Response(JSON.stringify({ data: { record: { details } } }))
      : reach(address, options);
  const app = await openScreen('Home');
  await app.see(bonus);
  await app.see('POG');
});
