import { appTest } from './harness/appTest';

appTest('a store’s manager looks at what was counted and accepts the region', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await app.tap('Xác nhận k.toán');
  await app.tap('Xong');
  await app.tap('Kệ vitamin');
  await app.tap('P00011');
  await app.tap('Vỉ');
  await app.see('Số lượng đang có');
  await app.goBack();
  await app.tap('Chấp nhận');
  await app.tap('Đồng ý');
  await app.tap('OK');
  await app.tap('Kệ vitamin');
  await app.see('P00011');
  await app.page.getByText('Chấp nhận', { exact: true }).waitFor({ state: 'detached' });
});
