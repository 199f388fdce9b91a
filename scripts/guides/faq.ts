import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, point } = await open({ signedInAs: 'pharmacist' });
  await point('store/update', 'CẬP NHẬT');

  await app.tap('Xem thêm');
  await app.type('Tìm kiếm tính năng..', 'nghi phep');
  await point('home/search', 'Nghỉ phép');
  await app.tap('Quay lại');

  await app.tap('Điều chỉnh');
  await point('home/favourites', 'Lưu');
  await app.tap('Quay lại');

  await app.tap('Chấm công');
  await point('home/guide', 'Hướng dẫn');
};

export default walk;
