import { openScreen } from '../../../../jest/openScreen';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

beforeEach(() => setToday('2026-03-04T08:00:00+07:00'));
afterEach(() => jest.useRealTimers());

const current = withBackend('storeManager');

test('a month shows its classes by day, and who comes to them', async () => {
  const app = await openScreen('ScheduleTrainingCourcesScreen');
  await app.see('04/03/2026');
  await app.tap('4 người');
  await app.see('Dược sĩ - ID: 10007');
  await app.tap('Đóng');

  await app.tap('Phòng cháy chữa cháy');
  // Some of them still wait for their approval.
  await app.see('Đăng ký đào tạo');
  await app.goBack();

  current.backend.fail('StoreCourseRegistrationTrainingQuery', 'offline', 1);
  await app.tap('TH 4');
  await app.see('Lỗi kết nối');
  expect(app.sees('04/03/2026')).toBe(false);
  // The chosen month loads anew when it is tapped again.
  await app.tap('TH 4');
  await app.gone('Lỗi kết nối');
});
