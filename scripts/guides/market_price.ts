/*
 * Records a competitor's price for a scanned product as a pharmacist, with the competitor and a
 * new address, then opens the saved survey for editing.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  // No barcode is given yet, so the scanning prompt can still be pointed at before the product
  // opens.
  await app.showToCamera();
  await app.tap('Xem thêm');
  await tap('create/step_11', 'Giá thị trường');
  await tap('create/step_21', 'Thêm khảo sát giá');
  await point('create/step_31', 'Hướng camera vào mã vạch hoặc QR để tiến hành kiểm tra sản phẩm.');
  await app.showToCamera('8936000000028');
  await point('create/step_41', 'Giá đối thủ Hộp');
  await app.type('Giá đối thủ Hộp', '115000');
  await tap('create/step_51', 'Đối thủ: Bấm chọn');
  await app.tap('Nhà Thuốc Bảo Tâm');
  await app.tap('Địa chỉ: Nhập địa chỉ');
  await app.type('Nhập địa chỉ cần tìm', '12 Lê Lợi');
  // Creates the typed address as a new one instead of picking an existing one.
  await tap('create/step_52', 'Tạo địa chỉ mới');
  await app.tap('Đồng ý');
  await tap('create/step_61', 'Xác nhận');
  await app.tap('Đồng ý');
  await app.tap('OK');

  // The row is found by its prices, the first being the 115000 typed above, now shown with a
  // thousands separator.
  await tap('edit/step_11', '115.000 / 120.000');
  await point('edit/step_21', 'Cập nhật');
};

export default walk;
