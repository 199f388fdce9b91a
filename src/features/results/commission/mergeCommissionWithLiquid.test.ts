import dayjs from 'dayjs';

import { mergeCommissionWithLiquid } from './mergeCommissionWithLiquid';

test('every day up to today has a row, the last first, with both bonuses', () => {
  const star = (month: string, TransDate: string) => ({
    month,
    commission: 90_000,
    details: [{ TransDate, Total: 90_000 }],
  });
  const [march, february] = mergeCommissionWithLiquid(
    [star('2028-03', '2028-03-01'), star('2028-02', '2028-02-03')],
    [
      { date: '2028-02-29', total: 12_000 },
      { date: '2028-02-03', total: 5_000 },
      { date: '2027-11-03', total: 7_000 },
    ],
    dayjs('2028-03-01T08:00:00'),
  );
  expect(march!.details).toEqual([{ TransDate: '2028-03-01', Total: 90_000, LiquidBonus: null }]);
  expect(february!.details).toHaveLength(29);
  expect(february!.details[0]).toEqual({ TransDate: '2028-02-29', Total: null, LiquidBonus: 12_000 });
  expect(february!.totalLiquid).toBe(17_000);
});
