/*
 * Creates a prescription as a pharmacist, starting from a photo, then finds it again in the list.
 * The order code and doctor are checked first, then a product and the patient's details are added
 * before it is sent. The patient's name ties the two halves together.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await tap('create/step_11', 'Tạo đơn thuốc mới');
  await tap('create/step_12', 'Tạo đơn thuốc');
  // The photo is supplied before the library is opened.
  app.givePhotos('Đơn thuốc');
  await app.tap('Thư viện ảnh');

  await app.type('Nhập mã đơn hàng', 'HCM001-90001');
  await point('create/step_21', 'Nhập mã đơn hàng');
  await app.type('Nhập mã hoặc số điện thoại Bác sĩ', 'BS1001');
  // The doctor's name appears once the typed code has been recognised, so the walk waits for it
  // before pointing.
  await app.see('Mã hợp lệ - BS. Nguyễn Hữu Phúc');
  await point('create/step_22', 'Mã hợp lệ - BS. Nguyễn Hữu Phúc');

  await tap('create/step_31', 'Chỉnh sửa');
  await app.tap('Thêm sản phẩm');
  await tap('create/step_32', 'SKU: Tìm sản phẩm');
  // Part of the name is enough to bring up the product tapped next.
  await app.type('Nhập sku hoặc tên sản phẩm', 'amoxi');
  await app.tap('Amoxicillin 500mg');
  await app.type('Số lượng', '2');
  await tap('create/step_33', 'Vỉ');
  await tap('create/step_34', 'Xác nhận');
  await app.type('Số điện thoại', '0903123456');
  await app.type('Họ tên', 'Nguyễn Thị Hoa');
  await point('create/step_41', 'Họ tên');
  await tap('create/step_42', 'Gửi đơn thuốc');
  await app.tap('Đóng');

  // Waits for the new prescription to show in the list under the patient's name.
  await app.see('Nguyễn Thị Hoa');
  await point('view/step_21', 'Tìm kiếm');
  await point('view/step_22', 'Bộ lọc');
  // Points at the prescription just sent, found by the name typed into it.
  await point('view/step_31', 'Nguyễn Thị Hoa');
};

export default walk;
