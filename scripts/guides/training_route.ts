import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, point, tap } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('progress/step_11', 'Lộ trình đào tạo');
  await tap('progress/step_21', 'Lộ trình học tập');
  await tap('progress/step_31', 'Dược sĩ tư vấn');
  await point('progress/step_41', 'Tư vấn thuốc không kê đơn');
  await tap('classes/step_11', 'Chưa đào tạo');
  await point('classes/step_21', 'Danh sách lớp đang mở');
};

export default walk;
