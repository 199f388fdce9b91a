import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('list/step_11', 'Giới thiệu mặt bằng');
  await app.see('Tổng số tiền dự kiến bạn có:');
  await app.tap('Ẩn gợi ý');
  await tap('list/step_12', 'Danh sách');
  await tap('list/step_13', '#1400');
  await point('list/step_21', 'Sửa');
  await point('list/step_22', 'Sửa vị trí trên bản đồ');
  await app.goBack();

  await point('find/step_11', 'Nhập địa chỉ, khu vực');
  await tap('find/step_12', 'Bộ lọc');
  await app.tap('Đã duyệt');
  await point('find/step_13', 'Lọc');
  await app.goBack();

  await tap('create/step_11', 'Tạo mặt bằng');
  await point('create/step_12', 'Thêm hình ảnh: Chính diện');
  for (const view of ['Bên trái', 'Chính diện', 'Bên phải']) {
    app.givePhotos(view);
    await app.tap(`Thêm hình ảnh: ${view}`);
    await app.tap('Chụp ảnh');
    await app.see(`Xem ảnh: ${view}`);
  }
  await tap('create/step_21', 'Thành Phố/tỉnh, bắt buộc: Vui lòng chọn');
  await app.tap('TP. Hồ Chí Minh');
  await app.tap('Quận/huyện, bắt buộc: Vui lòng chọn');
  await app.tap('Quận 1');
  await app.tap('Phường/xã, bắt buộc: Vui lòng chọn');
  await app.tap('Phường 2');
  await tap('create/step_22', 'Latitude: Vui lòng chọn');
  await app.type('Nhập địa chỉ, khu vực', '23 nguyen trai quan 1');
  await app.tap('23 Nguyễn Trãi, Phường 12, Quận 1, TP. Hồ Chí Minh');
  await app.page.waitForTimeout(1500);
  await tap('create/step_23', 'Xác nhận');
  await app.tap('Đồng ý');
  await app.page.locator('.maplibregl-canvas').waitFor({ state: 'detached' });
  await app.type('Số nhà, bắt buộc', '23');
  await app.type('Đường, bắt buộc', 'Nguyễn Trãi');
  await app.type('Chiều ngang (m), bắt buộc', '6');
  await app.type('Chiều dài (m), bắt buộc', '18,5');
  await app.type('Diện tích (m²), bắt buộc', '111');
  await point('create/step_31', 'Giá thuê (triệu đồng/tháng), bắt buộc');
  await app.type('Giá thuê (triệu đồng/tháng), bắt buộc', '42,5');
  await app.type('Tên chủ nhà', 'Lê Văn Tám');
  await app.type('Số điện thoại chủ nhà, bắt buộc', '0903000111');
  await point('create/step_32', 'Gửi thông tin');
};

export default walk;
