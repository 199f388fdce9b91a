import { appTest } from './harness/appTest';

appTest(
  'a pharmacist records a prescription with its photo, and finds it again',
  async ({ backend, openApp }) => {
    const app = await openApp({ signedInAs: 'pharmacist' });
    await app.tap('Tạo đơn thuốc mới');
    await app.tap('Tạo đơn thuốc');
    app.givePhotos('Toa của chị Hoa');
    await app.tap('Thư viện ảnh');
    await app.type('Nhập mã đơn hàng', 'HCM001-90001');

    await app.tap('Chỉnh sửa');
    await app.tap('Thêm sản phẩm');
    await app.tap('SKU: Tìm sản phẩm');
    await app.type('Nhập sku hoặc tên sản phẩm', 'amoxi');
    await app.tap('Amoxicillin 500mg');
    await app.type('Số lượng', '20');
    await app.tap('Thêm sản phẩm');
    await app.type('Tên', 'Thuốc nhỏ mắt');
    await app.type('Số lượng', '1');
    await app.tap('Chai');
    await app.tap('Không bán được');
    await app.tap('Nhà thuốc không kinh doanh');
    await app.tap('Xác nhận');

    await app.type('Họ tên', 'Nguyễn Thị Hoa');
    backend.fail('GET /order/prescriptions/doctor/BS1001', 'slow');
    await app.type('Nhập mã hoặc số điện thoại Bác sĩ', 'BS1001');
    await app.tap('Gửi đơn thuốc');
    await app.see('Tạo đơn hàng thành công');
    await app.tap('Đóng');

    await app.tap('Nguyễn Thị Hoa');
    await app.see('HCM001-90001');
    await app.see('BS1001');
    await app.see('Hợp lệ');
    await app.tap('Sản phẩm');
    await app.see('Tên : Amoxicillin 500mg');
    await app.see('Lý do : Nhà thuốc không kinh doanh');
  },
);
