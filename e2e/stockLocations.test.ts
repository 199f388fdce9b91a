import { placesOf } from '../backend/features/stockLocations/placesOf';
import { appTest } from './harness/appTest';

appTest('a package lies on the wrong shelf, and somebody puts that right', async ({ backend, openApp }) => {
  const [product, places] = [...placesOf(backend.world)][2]!;
  const shelf = places[2]!.location_code;

  const worker = await openApp({ signedInAs: 'warehouse' });
  await worker.tap('Xem thêm');
  await worker.tap('Stock Location');
  await worker.tap('Scan');
  await worker.showToCamera(product.barcode);
  await worker.tap('Bắt đầu quét mã');
  await worker.see('Danh sách lô');
  await worker.showToCamera(shelf, 'QRCode');
  await worker.tap('Đóng');
  await worker.see('BƯỚC 2');
  await worker.tap('Bắt đầu quét mã');
  await worker.tap('Ghi nhận sai vị trí');
  await worker.type('Nhập note', 'Nằm ở kệ bên cạnh');
  await worker.tap('Gửi');
  await worker.see('Ghi nhận thành công');

  const auditor = await openApp({ signedInAs: 'areaManager' });
  await auditor.tap('Xem thêm');
  await auditor.tap('Stock Location');
  await auditor.tap('Nhân viên audit');
  await auditor.tap('Chưa cập nhật');
  await auditor.page.getByText(`${product.erp_sku} - ${shelf}`, { exact: true }).first().tap();
  await auditor.see('Nằm ở kệ bên cạnh');
  await auditor.tap('Xác nhận đã cập nhật');
  await auditor.tap('OK');
  await auditor.tap('Đã cập nhật');
  await auditor.see(`${product.erp_sku} - ${shelf}`);
});
