import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.showToCamera('S10025', 'Code128');
  await app.tap('Xem thêm');
  await tap('give/step_11', 'Scan tote');
  await tap('give/step_21', 'Xuất hàng');
  await tap('give/step_31', 'Bắt đầu quét mã');
  await tap('give/step_41', 'Danh sách đã quét (1)');
  await app.tap('Quét Barcode');
  await app.tap('Nhập Mã');
  await app.type('nhập barcode', 'L10027');
  await app.page.keyboard.press('Enter');
  await tap('give/step_51', 'Xác nhận tất cả');
  await tap('give/step_61', 'Ok');
  await app.tap('Đồng ý');
  await tap('give/step_71', 'TRẢ HÀNG');
  await app.showToCamera('51C-123.45', 'Code128');
  await tap('give/step_81', 'Bắt đầu quét mã');
  await point('give/step_91', 'Xác nhận');
  await app.tap('Quay lại');
  await app.tap('Quay lại');

  await app.showToCamera('S10001', 'Code128');
  await app.tap('Scan tote');
  await tap('receive/step_21', 'Nhập hàng');
  await tap('receive/step_31', 'Bắt đầu quét mã');
  await app.see('Danh sách đã quét (1)');
  await app.showToCamera('700001', 'Code128');
  await tap('receive/step_41', 'Bắt đầu quét mã');
  await app.see('Dừng quét mã');
  await tap('receive/step_51', 'Danh sách đã quét (1)');
  await point('receive/step_61', 'Seal number: 700001');
  await tap('receive/step_71', 'Xác nhận tất cả');
  await point('receive/step_81', 'Ok');
};

export default walk;
