import { trainingOf } from '../../../../backend/features/training/createTraining';
import { openScreen } from '../../../../jest/openScreen';
import { standAt } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const REGISTER = 'StoreCourseRegisterMutation';
const SUBJECT = 'Xử lý khiếu nại';

const ownRegistrations = () => {
  const { world } = current.backend;
  return trainingOf(world).registrations.filter(({ attendee }) => attendee === world.people.pharmacist);
};
const registrationsForSubject = () =>
  ownRegistrations().filter(({ course }) => course.subject.name === SUBJECT);

/** Goes from the programme to the last class of the last subject that is still to be trained. */
async function chooseClass() {
  const app = await openScreen('TabTrainingRegisterScreen');
  await app.see(SUBJECT);
  await app.tap('Danh sách lớp đang mở');
  await app.tap('Đăng ký');
  await app.see('Xác nhận đăng ký đào tạo');
  return app;
}

test('who has registered comes back to the programme, where the registration waits', async () => {
  const app = await chooseClass();
  await app.tap('Xác nhận');
  await app.see('Thao tác thành công');
  // Nobody waits for a second look at what was just answered.
  expect(current.backend.calls('StoreCourseSubjectUserQuery')).toHaveLength(1);
  await app.tap('OK');
  expect(app.openRoutes()).toEqual(['Home', 'TabTrainingRegisterScreen']);
  await app.gone(SUBJECT);
  await app.tap('Tình trạng đăng ký');
  await app.see(SUBJECT);
});

test('a registration whose answer got lost counts as made', async () => {
  const app = await chooseClass();
  current.backend.fail(REGISTER, 'lost', 1);
  await app.tap('Xác nhận');
  await app.see('Thao tác thành công');
  expect(registrationsForSubject()).toHaveLength(1);
});

test('a full class is refused, and another can be chosen by the places of now', async () => {
  const app = await chooseClass();
  for (const course of trainingOf(current.backend.world).courses) course.max_attendee = 0;
  await app.tap('Xác nhận');
  await app.see('Lớp học đã đủ học viên, vui lòng chọn lớp khác');
  await app.tap('Đóng');
  await app.goBack();
  await app.see('Danh sách lớp đang mở');
  await app.see(/^\d+\/0$/);
  expect(registrationsForSubject()).toHaveLength(0);
});

test('a registration is shown where the phone finds no position, and offers its own class', async () => {
  const own = ownRegistrations().find(({ tracking_status }) => tracking_status === 'Approved')!;
  standAt({ latitude: 0, longitude: 0 });
  const app = await openScreen('DetailTrainingRegisterScreen', { db_id: own.db_id });
  await app.see(own.course.description);
  await app.see('CHECK IN');
  standAt(own.course.locationTraining);
  await app.tap('CHECK IN');
  await app.tap('Đồng ý');
  await app.see('CHECK OUT');
  expect(own.tracking_status).toBe('Checked In');
});
