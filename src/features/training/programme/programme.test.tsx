import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const QUERY = 'StoreCourseSubjectUserQuery';
const lastAsked = () => current.backend.calls(QUERY).at(-1)!.variables;

test('registrations are filtered by who has approved them, and a closed filter changes nothing', async () => {
  const app = await openScreen('TabTrainingRegisterScreen');
  await app.tap('Tình trạng đăng ký');
  await app.see('Dinh dưỡng cho mẹ và bé');

  await app.tap('Bộ lọc');
  await app.tap('Approved by Training');
  await app.goBack();
  await app.tap('Bộ lọc');
  await app.tap('Approved by Supervisor');
  await app.tap('Lọc dữ liệu');
  await app.gone('Dinh dưỡng cho mẹ và bé');
  await app.see('Bảo quản thuốc theo GPP');
  expect(lastAsked()).toMatchObject({ tracking_status: 'Registered', filter_approved_by: [4] });
});

test('a completed subject opens its registration', async () => {
  const app = await openScreen('TabTrainingRegisterScreen');
  await app.tap('Đã hoàn thành');
  await app.tap('Phòng cháy chữa cháy');
  await app.see('Check out lớp học');
});
