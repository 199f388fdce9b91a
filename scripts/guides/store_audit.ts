import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await tap('count/step_11', 'Kiểm kê mới');
  await tap('count/step_21', 'Nhân viên');
  await tap('count/step_31', 'KIỂM KÊ');
  await point('count/step_41', 'Nhập mã SKU hoặc tên sản phẩm');
  await app.showToCamera('8936000000028');
  await app.type('SL tại cửa hàng, Hộp', '12');
  await point('count/step_51', 'SL tại cửa hàng, Hộp');
  await tap('count/step_52', 'Cập nhật');
  await app.showToCamera();
  await app.tap('OK');

  await app.goBack();
  await app.tap('KIỂM KÊ');
  await app.page.waitForTimeout(1000);
  await app.showToCamera('8936000000028');
  await point('recount/step_11', 'Đã kiểm');
  await point('recount/step_21', 'Kiểm lại');
  await app.showToCamera();
  for (let screen = 0; screen < 3; screen++) await app.goBack();

  await app.tap('Kiểm kê mới');
  await tap('approve/step_21', 'Cửa hàng trưởng');
  await tap('approve/step_31', 'Danh sách đã kiểm');
  await tap('approve/step_41', 'Ibuprofen 400mg');
  await point('approve/step_51', 'Duyệt');
  await app.goBack();

  await tap('filter/step_21', 'Bộ lọc');
  await app.tap('Đã kiểm');
  await point('filter/step_31', 'Áp dụng bộ lọc');
  await app.goBack();

  await tap('approve_many/step_11', 'Chọn nhiều');
  await tap('approve_many/step_21', 'Chọn Ibuprofen 400mg');
  await point('approve_many/step_31', 'Duyệt nhiều (1)');
};

export default walk;
