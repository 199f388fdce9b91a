import { appTest } from './harness/appTest';

appTest(
  'the warehouse writes a slip in three steps, and the store confirms what has come',
  async ({ openApp }) => {
    const worker = await openApp({ signedInAs: 'warehouse' });
    await worker.tap('Xem thêm');
    await worker.tap('Tote Delivery');
    await worker.tap('Tạo phiếu xuất hàng');
    await worker.type('Nhập biển số xe, tên tài xế', 'Đỗ Hữu Nghĩa');
    await worker.tap('Chọn');
    await worker.tap('Tiếp tục');
    await worker.tap('Thêm điểm giao');
    await worker.tap('Bấm chọn cửa hàng');
    await worker.type('Nhập mã cửa hàng', 'HCM001');
    await worker.tap('HCM001');
    await worker.type('Carton, điểm giao 1', '321');
    await worker.tap('Tiếp tục');
    await worker.see('HCM001: 321 Carton, 0 Nhựa lớn, 0 Nhựa nhỏ');
    await worker.page.waitForTimeout(600);
    await worker.tap('Tiếp tục');
    await worker.tap('OK');

    const store = await openApp({ signedInAs: 'pharmacist' });
    await store.tap('Xem thêm');
    await store.tap('Tote Delivery');
    await store.tap('Nhập');
    await store.see('321/Carton');
    // The newest slip stands first.
    await store.page.getByText('Xác nhận', { exact: true }).first().tap();
    await store.tap('OK');

    await worker.goBack();
    await worker.tap('Tote Delivery');
    await worker.page.getByText('HCM001', { exact: true }).first().tap();
    await worker.see('321/Carton');
    await worker.see('Hoàn thành');
  },
);
