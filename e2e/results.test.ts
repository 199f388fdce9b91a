import dayjs from 'dayjs';

import { appTest } from './harness/appTest';

appTest('an employee reads last month’s income', async ({ openApp }) => {
  const lastMonth = dayjs().subtract(1, 'month');
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.tap(`Lương tháng ${dayjs().format('M')}`);
  await app.see('Lương gộp');

  await app.tap(`Tháng ${dayjs().format('MM/YYYY')}`);
  if (lastMonth.year() < dayjs().year()) await app.tap('Trước');
  await app.tap(`Tháng ${lastMonth.format('M')}`);
  await app.see(`Tổng thu nhập trước thuế tháng ${lastMonth.format('MM/YYYY')}`);
  await app.see('8.200.000');
});
