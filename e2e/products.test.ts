import { findProduct } from '../backend/world/products';
import { appTest } from './harness/appTest';

appTest(
  'a customer hears where a product lies, when it expires, and who has the rest',
  async ({ backend, openApp }) => {
    const { barcode } = findProduct(backend.world, 'P00002')!;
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
    await app.goBack();

    await app.tap('Tìm tồn kho lân cận');
    await app.tap('Nhập mã SKU hoặc tên sản phẩm');
    await app.tap('Thêm một: Số lượng Ibuprofen 400mg');
    await app.tap('Tìm kiếm cửa hàng gần nhất');
    await app.see('Cửa hàng có sản phẩm');
    await app.see('Safety Stock: 2 Hộp');
  },
);
