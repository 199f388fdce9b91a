import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { trainingOf } from '../../../../backend/features/training/createTraining';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const CALENDAR = 'TrainingRegisterScheduleNewScreenQuery';

const ownToday = () => {
  const { world } = current.backend;
  return trainingOf(world).registrations.find(
    ({ attendee, tracking_status }) => attendee === world.people.pharmacist && tracking_status === 'Approved',
  )!;
};

test('a calendar that could not be loaded says so, in place of free days', async () => {
  current.backend.fail(CALENDAR, 'offline');
  const app = await openScreen('TrainingRegisterScheduleNewScreen');
  await app.see('Lỗi kết nối');
  expect(app.sees('Không có lịch đào tạo')).toBe(false);
  current.backend.mend();
  await app.tap('Thử lại');
  await app.see(new RegExp(ownToday().course.subject.name));
});

test('the calendar asks for four months at once, and again only beyond them', async () => {
  const app = await openScreen('TrainingRegisterScheduleNewScreen');
  await app.see('Điểm danh');
  const first = dayjs().startOf('month');
  const asked = () => current.backend.calls(CALENDAR).map(({ variables }) => variables.start_time_from);
  for (let month = 0; month < 3; month++) await app.tap('Tháng sau');
  const expected = [first, first.add(3, 'month')].map((day) => day.format('YYYY-MM-DD HH:mm:ss'));
  await waitFor(() => expect(asked()).toEqual(expected));
});

test('a month whose classes could not be loaded shows none of the month before', async () => {
  const app = await openScreen('TrainingRegisterScheduleScreen');
  const { subject } = ownToday().course;
  await app.see(new RegExp(subject.name));
  current.backend.fail('TrainingRegisterScheduleScreenQuery', 'offline');
  await app.tap(/^TH\s+1$/);
  await app.see('Lỗi kết nối');
  expect(app.sees(new RegExp(subject.name))).toBe(false);
});

test('who checks in on another screen finds it in the timetable', async () => {
  const app = await openScreen('TrainingRegisterScheduleScreen');
  const { description, subject } = ownToday().course;
  await app.see(new RegExp(subject.name));
  await app.tap('Điểm danh');
  await app.tap(description);
  await app.tap('CHECK IN');
  await app.tap('Đồng ý');
  await app.see('CHECK OUT');
  await app.goBack();
  await app.goBack();
  await app.see('ĐÃ CHECK IN');
});

test('a calendar with more classes than the service gives at once has them all', async () => {
  const others = Array.from({ length: 250 }, (_, index) => ({ db_id: index + 2 }));
  const last = { db_id: 1, subject: { name: 'Môn cuối' }, course: { start_time: dayjs().format() } };
  const online = global.fetch;
  global.fetch = (address, options) => {
    const body = String(options?.body);
    if (!body.includes(CALENDAR)) return online(address, options);
    const { page, limit } = (JSON.parse(body) as { variables: Record<'page' | 'limit', number> }).variables;
    const size = Math.min(limit, 250);
    const storeCourseSubjectUser = [...others, last].slice((page - 1) * size, page * size);
    return Promise.resolve(Response.json({ data: { storeCourseSubjectUser } }));
  };
  const app = await openScreen('TrainingRegisterScheduleNewScreen');
  await app.see(/Môn cuối/);
});
