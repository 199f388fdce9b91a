import { findProduct } from '../backend/world/products';
import { appTest } from './harness/appTest';

appTest('a shelf is counted by its barcodes, and the sums are right', async ({ backend, openApp }) => {
  const barcodeOf = (sku: string) => findProduct(backend.world, sku)!.barcode;
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.open('CheckSumTest');
  await app.see('38.46%');

  await app.showToCamera(barcodeOf('P00002'));
  await app.tap('KIỂM KÊ');
  await app.tap('Thêm một: SL tại cửa hàng, Vỉ');
  await app.tap('Cập nhật');
  await app.see('Cập nhật thành công');
  await app.showToCamera('8930000000002');
  await app.tap('OK');
  await app.see('Mã QR không hợp lệ. Vui lòng cung cấp lại mã QR');

  // Not on the period's list until now.
  await app.showToCamera(barcodeOf('P00028'));
  await app.tap('Quét mã QR khác');
  await app.type('SL tại cửa hàng, Hộp', '7');
  await app.tap('Cập nhật');
  await app.see('Cập nhật thành công');

  await app.showToCamera(barcodeOf('P00003'));
  await app.tap('OK');
  await app.tap('Cập nhật');
  await app.see('Cập nhật thành công');

  await app.showToCamera(barcodeOf('P00002'));
  await app.tap('OK');
  await app.tap('Kiểm lại');
  await app.tap('Thêm một: SL tại cửa hàng, Hộp');
  await app.tap('Cập nhật');
  await app.showToCamera();
  await app.tap('OK');
  await app.see('Đã kiểm');
  await app.goBack();
  await app.goBack();

  // Ten were counted before: three more of 27.
  await app.see('48.15%');
  await app.page.getByLabel(/: 13$/).waitFor();
  await app.tap('Danh sách SKU');
  await app.see('SL cửa hàng: 469');
});
