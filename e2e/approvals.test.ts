import 'dayjs/locale/vi';

import { visitsOf } from '../backend/features/visits/visitsOf';
import { appTest } from './harness/appTest';

appTest('a manager answers what the staff and a visitor ask for', async ({ backend, openApp }) => {
  const { people, stores, now } = backend.world;
  visitsOf(backend.world).record(people.areaManager, stores[0]!);
  const app = await openApp({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await app.tap('Quản lý giờ làm');

  const yesterday = now().subtract(1, 'day').locale('vi');
  const dayWith = (shifts: string) =>
    app.page.getByRole('button', { name: `${yesterday.format('dddd, D MMMM')}${shifts}`, exact: true });
  if (yesterday.date() > now().date()) await app.tap('Tháng trước');
  for (const waiting of [': 2 ca, Vắng mặt', ': 1 ca, Vắng mặt']) {
    await dayWith(waiting).tap();
    await app.tap('Xác nhận');
    await app.type('Nhập lý do', 'Đã xem camera');
    await app.tap('Xác Nhận');
    await app.see('Hoàn thành');
    await app.goBack();
  }
  await dayWith('').waitFor();
  await app.goBack();

  await app.tap('Xác nhận DSKV');
  await app.tap('Từ chối');
  await app.type('Lý do của bạn', 'Hôm nay không có ai đến');
  await app.tap('Gửi ngay');
  await app.see('Cảm ơn phản hồi của bạn');
  await app.tap('OK');
  await app.see('Từ chối');
});

appTest('an area manager comes to a store and leaves it', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'areaManager' });
  await app.tap('Xem thêm');
  await app.tap('Lịch sử làm việc');
  const check = (name: string) => app.page.getByRole('button', { name, exact: true });
  await check('Check in').tap();
  await check('Check out').tap();
  await check('Check in').waitFor();
});
