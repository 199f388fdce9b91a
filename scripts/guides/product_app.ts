/*
 * Scans a product as a pharmacist to see its price and shelf details, replaces it on a tag, then
 * finds another product by name. The scanning screen is shown twice, and step_21 is taken on the
 * second visit, after the later-numbered scan steps.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.showToCamera();
  await tap('scan/step_11', 'Sản phẩm');
  // The video element has to exist before a barcode is held up to the camera.
  await app.page.waitForSelector('video');
  await app.showToCamera('8936000000028');
  await app.see('Đơn giá');
  await point('scan/step_31', 'Số tầng');
  await point('scan/step_32', 'Đơn giá');
  await tap('tag/step_11', 'Thay thế sản phẩm');
  await tap('tag/step_21', 'Hãy chọn sản phẩm thay thế');
  await app.type('Nhập tên, mã SKU cần tìm', 'omep');
  await app.tap('P00006');
  await point('tag/step_22', 'Cập nhật in tem thay thế');
  // Takes the barcode away before going back, so the scanner does not read it again and the prompt
  // can be pointed at.
  await app.showToCamera();
  await app.goBack();
  // Agrees to leave the replacement unsaved, as its update button was pointed at rather than
  // tapped.
  await app.tap('Đồng ý');
  await app.goBack();

  await point('scan/step_21', 'Hướng camera vào mã vạch hoặc QR để tiến hành tìm kiếm sản phẩm.');
  await tap('search/step_21', 'Nhập mã SKU hoặc tên sản phẩm');
  await app.type('Nhập sku hoặc tên sản phẩm', 'vitamin');
  await point('search/step_22', 'Vitamin C 1000mg sủi');
};

export default walk;
