import { nearDateItemsOf } from '../backend/features/products/nearDateItemsOf';
import { findProduct } from '../backend/world/products';
import { appTest } from './harness/appTest';

appTest(
  'a customer hears where a product lies, when it expires, and who has the rest',
  async ({ backend, openApp }) => {
    const { barcode, units } = findProduct(backend.world, 'P00002')!;
    const written = nearDateItemsOf(backend.world).of(backend.world.stores[0]!);
    const last = written.find(({ productVariant }) => productVariant.db_id === units[0]!.db_id)!;
    const app = await openApp({ signedInAs: 'pharmacist' });
    await app.showToCamera(barcode);
    await app.tap('Sản phẩm');
    await app.see('Vị trí sản phẩm (POG-8)');
    await app.see('120,000 đ');
    await app.goBack();
    await app.goBack();

    await app.tap('Xem thêm');
    await app.tap('Hàng cận date');
    await app.tap('Bắt đầu quét mã');
    await app.see('Ibuprofen 400mg');
    await app.type('Số lượng, bắt buộc', '7');
    await app.tap('Hoàn tất');
    await app.tap('Tiếp tục scan');
    await app.tap('Danh sách đã quét');
    await app.see('Số lượng: 7 Hộp');
    // A day that begins in Vietnam is still the day before for the service.
    expect(written[0]).toMatchObject({ quantity: 7, expired_date: last.expired_date });
    await app.goBack();

    await app.tap('Tìm tồn kho lân cận');
    await app.tap('Nhập mã SKU hoặc tên sản phẩm');
    await app.tap('Thêm một: Số lượng Ibuprofen 400mg');
    await app.tap('Tìm kiếm cửa hàng gần nhất');
    await app.see('Cửa hàng có sản phẩm');
    await app.see('Safety Stock: 2 Hộp');
  },
);
