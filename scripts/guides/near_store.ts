/*
 * Finds nearby stores that stock a product, as a pharmacist: scan the product, look at its units,
 * then search.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  // The camera starts without a barcode, which leaves the scanning prompt in view to be pointed
  // at.
  await app.showToCamera();
  await app.tap('Xem thêm');
  await tap('find/step_11', 'Tìm tồn kho lân cận');
  await tap('find/step_21', 'Nhập mã SKU hoặc tên sản phẩm');
  await point('find/step_31', 'Hướng camera vào mã vạch hoặc QR');
  await app.showToCamera('8936000000028');
  await point('find/step_41', 'Vỉ');
  await tap('find/step_51', 'Tìm kiếm cửa hàng gần nhất');
  await point('find/step_61', 'Cửa hàng có sản phẩm');
};

export default walk;
