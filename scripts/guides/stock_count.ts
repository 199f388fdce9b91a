import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.open('CheckSumTest');
  await tap('count/step_11', 'KIỂM KÊ');
  await point('count/step_21', 'Nhập mã SKU hoặc tên sản phẩm');
  await app.showToCamera('8936000000028');
  await point('count/step_31', 'SL tại cửa hàng, Hộp');
  await tap('count/step_32', 'Cập nhật');
  await app.see('Cập nhật thành công');
  await app.showToCamera();
  await app.tap('OK');
  await app.goBack();

  await tap('recount/step_11', 'Danh sách SKU');
  await tap('recount/step_21', 'Ibuprofen 400mg');
  await tap('recount/step_31', 'Kiểm lại');
  await point('recount/step_41', 'Cập nhật');
  for (let screen = 0; screen < 2; screen++) await app.goBack();

  await tap('filter/step_11', 'Bộ lọc');
  await app.tap('Đã kiểm');
  await point('filter/step_21', 'Áp dụng bộ lọc');
  await app.goBack();

  await tap('history/step_11', 'Lịch sử kiểm kê');
  await app.page.waitForTimeout(600);
  await point('history/step_21', 'KK260127');
};

export default walk;
