import { appTest } from './harness/appTest';

appTest('two prices are surveyed at a competitor’s shelf, and one is corrected', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.open('ListProductSurveyScreen');
  await app.showToCamera('8936000000028');
  await app.tap('Thêm khảo sát giá');
  await app.type('Giá đối thủ Hộp', '115000');
  await app.type('Giá đối thủ Vỉ', '11500');
  await app.tap('Đối thủ: Bấm chọn');
  await app.tap('Nhà Thuốc Bảo Tâm');
  await app.tap('Địa chỉ: Nhập địa chỉ');
  await app.type('Nhập địa chỉ cần tìm', '12 Lê Lợi');
  await app.tap('Tạo địa chỉ mới');
  await app.tap('Đồng ý');
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('Đã lưu giá khảo sát');
  await app.tap('OK');

  await app.see('đ/Vỉ');
  await app.tap('115.000 / 120.000');
  await app.type('Giá đối thủ Hộp', '109000');
  await app.tap('Cập nhật');
  await app.tap('Đồng ý');
  await app.see('Cập nhật thành công');
  await app.tap('OK');
  await app.see('109.000 / 120.000');
  await app.see('11.500 / 12.000');
});
