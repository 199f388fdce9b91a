import { notificationsOf } from '../backend/features/notifications/notificationsOf';
import { appTest } from './harness/appTest';

appTest('an employee reads what is new, and follows it', async ({ backend, openApp }) => {
  const { send } = notificationsOf(backend.world);
  const { pharmacist } = backend.world.people;
  send(pharmacist, { title: 'Ca chiều đổi giờ', content: 'Bắt đầu từ 14:00.', data: { action_type: 1 } });
  send(pharmacist, { title: 'Khảo sát', content: 'Mời bạn tham gia.', data: { action_type: 99 } });
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.see('Mời bạn tham gia.');
  await app.tap('Đã đọc');

  await app.tap('Thông báo, 4 chưa đọc');
  await app.see('Tin trong ngày');
  await app.tap('Ca chiều đổi giờ');
  await app.see('BẮT ĐẦU');
  await app.goBack();
  await app.goBack();

  await app.tap('Thông báo, 3 chưa đọc');
  await app.tap('Đánh dấu đã xem tất cả');
  await app.tap('Đồng ý');
  await app.goBack();
  await app.page
    .getByLabel(/chưa đọc/)
    .last()
    .waitFor({ state: 'detached' });
});
