/*
 * Renders a refund card by itself and checks how whole, zero and missing amounts are written.
 */
import dayjs from 'dayjs';

import { openPage } from '../../../jest/openScreen';
import { RefundCard } from './RefundCard';

test('amounts are whole đồng, and only what the service names has one', async () => {
  // The fraction is cut, not rounded up: 1234567.89 shows as 1.234.567. Week 3 is null and week 4
  // is left out.
  const refund = { month: { amount: 1234567.89 }, week_1: { amount: 0 }, week_3: null };
  const app = await openPage(<RefundCard month={dayjs('2026-03-15')} refund={refund} />);
  await app.see('Tiền tháng 03/2026');
  await app.see('1.234.567 vnđ');
  await app.see('0 vnđ');
  await app.see('Tuần 4');
  expect(app.sees(/(undefined|NaN|null)/)).toBe(false);
});
