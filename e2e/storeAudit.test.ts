import { auditsOf } from '../backend/features/storeAudit/auditsOf';
import { findProduct } from '../backend/world/products';
import { appTest } from './harness/appTest';

appTest(
  'a store’s audit is counted by barcodes, its sums are right, and its manager approves them',
  async ({ backend, openApp }) => {
    const barcodeOf = (sku: string) => findProduct(backend.world, sku)!.barcode;
    const app = await openApp({ signedInAs: 'storeManager' });
    await app.tap('Xem thêm');
    await app.tap('Kiểm kê mới');
    await app.tap('Nhân viên');
    // 10 of the 20 products that have to be counted, 15 of all 30.
    await app.see('50.00 %');
    await app.tap('KIỂM KÊ');

    const count = async (sku: string, unit: string, quantity: string) => {
      await app.showToCamera(barcodeOf(sku));
      await app.type(`SL tại cửa hàng, ${unit}`, quantity);
      await app.tap('Cập nhật');
      await app.see('Bạn đã cập nhật thành công');
    };
    await count('P00002', 'Vỉ', '12');
    await app.showToCamera('8930000000002');
    await app.tap('OK');
    await app.see('Quét mã QR khác');
    await app.showToCamera();
    await app.tap('Quét mã QR khác');
    await count('P00004', 'Hộp', '7');
    await app.showToCamera();
    await app.tap('OK');
    await count('P00028', 'Hộp', '3');

    // Counted twice, a product is still one.
    await app.showToCamera(barcodeOf('P00002'));
    await app.tap('OK');
    await app.tap('Kiểm lại');
    await app.type('SL tại cửa hàng, Vỉ', '13');
    await app.tap('Cập nhật');
    await app.showToCamera();
    await app.tap('OK');
    await app.goBack();

    await app.see('18');
    await app.see('65.00 %');
    await app.page.getByLabel(/: 13$/).waitFor();
    const { world } = backend;
    const lines = auditsOf(world).currentOf(world.stores[0]!)!.lines;
    const { lastResult } = lines.find(({ product }) => product.erp_sku === 'P00002')!;
    expect(lastResult!.storeAuditItemUnits.map((unit) => unit.count_stock_quantity)).toEqual([0, 13, 0]);
    await app.tap('Danh sách SKU');
    await app.see(String(lastResult!.difference_quantity));
    await app.goBack();

    await app.tap('Kiểm kê mới');
    await app.tap('Cửa hàng trưởng');
    await app.tap('Danh sách đã kiểm');
    await app.tap('P00002');
    await app.tap('Duyệt');
    await app.tap('OK');
    await app.goBack();
    await app.tap('Ibuprofen 400mg');
    await app.see('Đã duyệt');
  },
);
