import { appTest } from './harness/appTest';

appTest('an employee asks for a report, and sees how far it is', async ({ backend, openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await app.tap('BI Request');
  await app.tap('Gửi yêu cầu');
  await app.type('Nhập tiêu đề', 'Khách mới theo tuần');
  await app.type('Nhập nội dung', 'Số khách mua lần đầu');
  await app.tap('Gửi yêu cầu');
  await app.see('Gửi yêu cầu thành công');
  await app.tap('OK');
  await app.tap('Khách mới theo tuần');
  await app.see('Tình trạng hiện tại');
  await app.see('CHỜ DUYỆT');
  expect(backend.calls('CreateBiReportRequestMutation')).toHaveLength(1);
});
