import type { GuideWalk } from './GuideWalk';

const problem = 'Khách trả tiền hai lần cho đơn sáng nay';

const walk: GuideWalk = async (open) => {
  const store = await open({ signedInAs: 'pharmacist' });
  await store.app.tap('Xem thêm');
  await store.point('create/step_11', 'Store Support Hotline');
  await store.app.open('HotlineRequestList');
  await store.tap('create/step_21', 'Tạo yêu cầu');
  await store.app.type('Nhập nội dung yêu cầu', problem);
  await store.app.tap('Chọn yêu cầu');
  await store.app.tap('Kế toán');
  await store.point('create/step_31', 'Kế toán');
  await store.tap('create/step_32', 'Gửi Yêu cầu');
  await store.app.tap('OK');

  await store.tap('filter/step_21', 'Bộ lọc');
  await store.tap('filter/step_31', 'Lọc dữ liệu');

  await store.tap('action/step_11', problem);
  await store.tap('action/step_21', 'Thêm lựa chọn');
  await store.point('action/step_51', 'Huỷ Yêu cầu');
  await store.tap('edit/step_11', 'Chỉnh sửa');
  await store.point('edit/step_12', 'Xác nhận');
  await store.app.tap('Đóng');

  const helper = await open({ signedInAs: 'warehouse' });
  await helper.app.open('HotlineRequestList');
  await helper.app.tap(problem);
  await helper.app.tap('Thêm lựa chọn');
  await helper.tap('action/step_31', 'Tiếp nhận');
  await helper.app.see('Thời gian dự kiến thực hiện');
  await helper.tap('action/step_32', 'Tiếp nhận');
  await helper.app.tap('OK');
  await helper.app.tap(problem);
  await helper.app.tap('Thêm lựa chọn');
  await helper.tap('action/step_41', 'Hoàn Thành');
  await helper.app.see('Chi phí');
  await helper.tap('action/step_42', 'Xác nhận');

  await store.app.goBack();
  await store.app.tap(problem);
  await store.tap('action/step_61', 'Đánh giá');
  await store.point('action/step_62', 'Gửi đánh giá Hotline');
};

export default walk;
