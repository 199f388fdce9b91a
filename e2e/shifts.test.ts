import { appTest } from './harness/appTest';

appTest('an employee works a shift and finds it again', async ({ backend, openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.tap('Chấm công');
  await app.tap('BẮT ĐẦU');
  await app.tap('Đồng ý');
  await app.see('Đang trong ca');

  await app.tap('KẾT THÚC');
  await app.page.getByRole('checkbox', { name: 'Hết ca làm việc' }).tap();
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('BẮT ĐẦU');

  await app.tap('Lịch sử');
  // The card above the list carries today's date too, so the list must be there first.
  await app.see('HCM001');
  await app.tap(backend.world.now().format('DD-MM-YYYY'));
  await app.see('Đã kết thúc ca');
  await app.goBack();

  await app.tap('Lịch làm việc theo tháng');
  await app.page.getByRole('button', { name: /: Đã kết thúc ca$/ }).tap();
  await app.see('Đã kết thúc ca');
});
