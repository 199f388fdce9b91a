import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'warehouse' });
  await app.showToCamera('S9001', 'Code128');
  await app.tap('Xem thêm');
  await tap('scan/step_11', 'Quét nhà kho');
  await tap('scan/step_21', 'Xuất kho');
  await tap('scan/step_31', 'Bắt đầu quét mã');
  await tap('scan/step_41', 'Danh sách đã quét (1)');
  await app.tap('Quét Barcode');
  await app.tap('Nhập Mã');
  for (const code of ['L9002', 'S10001', 'C9003']) {
    await app.type('nhập barcode', code);
    await app.page.keyboard.press('Enter');
  }
  await tap('scan/step_42', 'Xác nhận tất cả');
  await tap('scan/step_51', 'Ok');

  await point('mend/step_11', 'Tote đang trên đường đến HCM001');
  await tap('mend/step_21', 'Chọn mã để xoá');
  await app.tap('Chọn S10001');
  await point('mend/step_22', 'Xoá (1)');
};

export default walk;
