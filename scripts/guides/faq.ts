/*
 * Makes a series of short, unrelated stops, each of which shows one control: store update,
 * notifications, feature search, favourites, the time clock guide and the shift month. The
 * pharmacist's stops share one session, and several go back before the next begins. The last stop
 * opens a second session as a store manager.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, point, tap } = await open({ signedInAs: 'pharmacist' });
  await app.tap('CẬP NHẬT');
  await app.see('HCM001 - 23 Nguyễn Trãi, Quận 1');
  await point('store/update', 'CẬP NHẬT');

  await tap('notifications/bell', 'Thông báo, 3 chưa đọc');
  await point('notifications/all', 'Đánh dấu đã xem tất cả');
  await app.tap('Quay lại');

  await app.tap('Xem thêm');
  // The search is typed without accents and still has to bring up the accented tile pointed at
  // next.
  await app.type('Tìm kiếm tính năng..', 'nghi phep');
  await point('home/search', 'Nghỉ phép');
  await app.tap('Quay lại');

  await app.tap('Điều chỉnh');
  await point('home/favourites', 'Lưu');
  await app.tap('Quay lại');

  await app.tap('Chấm công');
  await point('home/guide', 'Hướng dẫn');
  await app.tap('Lịch sử');
  await app.tap('Lịch làm việc theo tháng');
  await app.tap('Tháng trước');
  await point('shifts/month', 'Tháng trước');

  const manager = await open({ signedInAs: 'storeManager' });
  // Goes straight to the screen by its route name instead of through the home tiles.
  await manager.app.open('ListConfirmRegionalPharmacistScreen');
  await manager.app.tap('Chọn ngày');
  await manager.app.tap('thứ ba, 3 tháng 3');
  await manager.point('visits/answer', 'Xác nhận');
};

export default walk;
