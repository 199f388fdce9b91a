import { cashCollectionsOf } from '../backend/features/cash/cashCollectionsOf';
import { appTest } from './harness/appTest';

appTest("a day's cash is counted, explained, and handed to a driver, once", async ({ backend, openApp }) => {
  const { orders } = cashCollectionsOf(backend.world);
  const before = orders.length;
  const app = await openApp({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await app.tap('Đơn thu hộ');
  await app.see('#1001');

  await app.tap('Tạo đơn');
  await app.tap('Mã cửa hàng, bắt buộc: Chọn cửa hàng');
  await app.type('Nhập mã cửa hàng', 'HCM001');
  await app.tap('HCM001');
  await app.type('Doanh thu (gồm ĐHOL thu từ khách):', '5200500');
  await app.type('Số tờ 500,000', '10');
  await app.see('Thiếu 200,500');
  await app.type('Số tờ 100,000', '2');
  await app.type('Số tờ 10,000', '1');
  await app.type('Số tờ 500', '1');
  await app.see('Thừa 10,000');
  await app.type('Khác (Không bao gồm ĐHOL):', '10000');
  await app.see('Khớp');
  await app.tap('Tạo đơn ngay');
  await app.see('Bạn phải nhập ghi chú phần tiền khác');
  await app.tap('OK');
  await app.type('Ghi rõ phần tiền khác là tiền gì', 'Khách để quên tiền thừa');

  backend.fail('POST /cash-collection/cash-collections', 'lost', 1);
  await app.tap('Tạo đơn ngay');
  await app.see('Số tiền chênh lệch AX:');
  await app.see('500 VND');
  await app.tap('Tiếp tục');

  const [order] = orders;
  await app.tap(`#${order!.id}`);
  await app.tap('Hoàn tất');
  await app.tap('Đối tác :, bắt buộc: Chọn đối tác');
  await app.tap('Giao Nhanh 24');
  await app.tap('Tài xế :, bắt buộc: Chọn tài xế');
  await app.tap('Nguyễn Văn Tài');
  await app.tap('Chụp biên bản giao tiền');
  await app.tap('Chụp ảnh');
  await app.tap('Dùng ảnh này');
  await app.see('Xem ảnh 1');
  await app.tap('Hoàn thành đơn');
  await app.see('Đã hoàn thành đơn !!');
  await app.tap('OK');

  await app.type('Tìm kiếm mã đơn', String(order!.id));
  await app.see('5,210,500 VND');
  await app.see('Hoàn tất');
  expect(orders).toHaveLength(before + 1);
  expect(order).toMatchObject({
    status: 'completed',
    note: 'Khách để quên tiền thừa',
    driver: { name: 'Nguyễn Văn Tài' },
    images: [{}],
  });

  await app.tap(`#${order!.id}`);
  await app.tap('Huỷ đơn');
  await app.type('Lý do hủy đơn', 'Tài xế trả lại tiền');
  await app.tap('Ok');
  await app.see('Đã huỷ đơn thành công !!');
  await app.tap('OK');
  await app.see('Lý do huỷ : Tài xế trả lại tiền');
  await app.see('Tạo đơn');
});
