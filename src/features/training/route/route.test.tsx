import { trainingOf } from '../../../../backend/features/training/createTraining';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';
import { countsOf } from './countsOf';

const current = withBackend();

test('a programme is counted by the statuses that the app knows', () => {
  const count_subjects_status = [
    { status: 0, total: 2 },
    { status: 9, total: 1 },
    { status: 1, total: 3 },
  ];
  expect(countsOf({ count_subjects_status })).toBe('2 Chưa học - 3 Đã đăng ký');
  expect(countsOf({ count_subjects_status: [] })).toBe('');
});

test('the chosen status still holds after a look at the other tab', async () => {
  const app = await openScreen('LIST_LEVEL_TRANING_SCREEN');
  await app.tap('Dược sĩ tư vấn');
  await app.see('Tư vấn thuốc tim mạch');
  await app.tap('Bộ lọc');
  await app.tap('Đã học');
  await app.tap('Áp dụng');
  await app.gone('Tư vấn thuốc tim mạch');
  await app.tap('Chưa đào tạo');
  await app.see('Tư vấn thuốc tim mạch');
  await app.tap('Danh sách môn học');
  await app.tap('Chăm sóc da và dược mỹ phẩm');
  await app.see('Kết quả đậu');
  await app.see('Đậu');
});

test('a registration that is made from a programme counts there at once', async () => {
  const app = await openScreen('LIST_LEVEL_TRANING_SCREEN');
  await app.tap('Dược sĩ tư vấn');
  await app.see('1 Chưa học - 4 Đã đăng ký - 1 Đã học');
  await app.tap('Chưa đào tạo');
  for (const step of ['Danh sách lớp đang mở', 'Đăng ký', 'Xác nhận', 'OK']) await app.tap(step);
  await app.see('5 Đã đăng ký - 1 Đã học');
  await app.see('Không còn môn nào cần học');
});

test('a class that is left on a screen above counts in its programme', async () => {
  const { people, now } = current.backend.world;
  const own = trainingOf(current.backend.world).registrations.find(
    ({ attendee, tracking_status }) => attendee === people.pharmacist && tracking_status === 'Approved',
  )!;
  Object.assign(own, {
    tracking_status: 'Checked In',
    checked_in_at: now().format('YYYY-MM-DD HH:mm:ss'),
  });
  const app = await openScreen('LIST_LEVEL_TRANING_SCREEN');
  await app.see('1/ 6');
  await app.tap('Dược sĩ tư vấn');
  await app.see('1 Chưa học - 4 Đã đăng ký - 1 Đã học');
  await app.tap('Chưa đào tạo');
  for (const step of ['Danh sách lớp đang mở', 'Xem lịch học', 'Điểm danh']) await app.tap(step);
  for (const step of [/^Check out/, 'Đồng ý', 'Hủy']) await app.tap(step);
  for (let screens = 3; screens > 0; screens--) await app.goBack();
  await app.see('1 Chưa học - 3 Đã đăng ký - 2 Đã học');
  await app.goBack();
  await app.see('2/ 6');
});

test('a subject without a registration has no result to ask for', async () => {
  const subject = { name: 'Giao tiếp tại quầy' } as never;
  const app = await openScreen('DETAIL_LESSON_SCREEN', {
    item: { status: 0, course_attendee_id: null, subject },
  });
  await app.see('Exam time');
  await app.see('-');
  expect(app.sees('Lịch sử thi')).toBe(false);
});

test('a result that is a plain yes is shown as it comes', async () => {
  const online = global.fetch;
  global.fetch = async (...asked) =>
    new Response((await (await online(...asked)).text()).replace(/"pass":"[^"]+"/, '"pass":true'));
  const { registrations } = trainingOf(current.backend.world);
  const own = registrations.find(
    ({ attendee, point }) => attendee === current.backend.world.people.pharmacist && point !== null,
  )!;
  const app = await openScreen('DETAIL_LESSON_SCREEN', {
    item: { status: 2, course_attendee_id: own.db_id, subject: null },
  });
  await app.see('true');
});
