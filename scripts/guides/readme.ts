import type { GuideWalk } from './GuideWalk';

/** The pictures at the head of the README. */
const walk: GuideWalk = async (open) => {
  const { app, show } = await open({ signedInAs: 'pharmacist' });
  await show('home');

  await app.tap('Chấm công');
  await app.tap('BẮT ĐẦU');
  await app.tap('Đồng ý');
  await app.see('Đang trong ca');
  await show('shift');
  await app.goBack();

  await app.open('CheckSumTest');
  await app.tap('KIỂM KÊ');
  await app.showToCamera('8936000000028');
  await app.see('Cập nhật');
  await show('count');
  for (let screen = 0; screen < 3; screen++) await app.goBack();

  await app.tap('Xem thêm');
  await app.tap('Bảo trì');
  await app.tap('Bảng hiệu bị bong chữ, cần dán lại');
  await app.see('Lịch sử');
  await show('repair');
};

export default walk;
