import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'warehouse' });
  await app.tap('Xem thêm');
  await tap('create/step_11', 'Tote Delivery');
  await tap('create/step_21', 'Tạo phiếu xuất hàng');
  await app.type('Nhập biển số xe, tên tài xế', 'Nguyễn Hữu Nghĩa');
  await tap('create/step_31', 'Chọn');
  await app.tap('Tiếp tục');
  await app.tap('Thêm điểm giao');
  await tap('create/step_41', 'Bấm chọn cửa hàng');
  await app.type('Nhập mã cửa hàng', 'HCM001');
  await app.tap('HCM001');
  await app.type('Carton, điểm giao 1', '12');
  await app.type('Nhựa lớn, điểm giao 1', '3');
  await tap('create/step_42', 'Tiếp tục');
  await app.page.waitForTimeout(600);
  await tap('create/step_51', 'Tiếp tục');
  await app.tap('OK');

  await tap('change/step_11', 'Thao tác với phiếu PX04032026.0755');
  await point('change/step_21', 'Sửa phiếu hàng');

  const store = await open({ signedInAs: 'pharmacist' });
  await store.app.open('ListExportWHTabScreen');
  await store.tap('receive/step_21', 'Nhập');
  await store.app.see('12/Carton');
  await store.point('receive/step_31', 'Xác nhận');
};

export default walk;
