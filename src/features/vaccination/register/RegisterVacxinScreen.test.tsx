import { vaccinationsOf } from '../../../../backend/features/vaccination/vaccinationsOf';
import { openScreen } from '../../../../jest/openScreen';
import { leaveOut } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const REGISTER = 'POST /vacxin/api/v1/register-vaccine/new';

test('an employee registers for a phase once, and finds the registration', async () => {
  const { phases, registrations } = vaccinationsOf(current.backend.world);
  const app = await openScreen('INFO_VACXIN_SCREEN');
  await app.tap('Đăng kí tiêm vaccine');
  await app.tap('Lưu');
  await app.see('Bạn phải chọn mũi tiêm');

  await app.tap('Mũi tiêm thứ: Chọn mũi tiêm');
  await app.tap('Mũi 3');
  await app.tap('Cập nhật');
  await app.tap('Đợt tiêm tập trung: Chọn đợt tiêm');
  await app.tap(phases[0]!.phaseInjection);
  await app.tap('Cập nhật');

  current.backend.fail(REGISTER, 'ignored', 1);
  await app.tap('Lưu');
  await app.see('Xảy ra lỗi không xác định');
  await app.tap('Đóng');
  leaveOut('noseInjection');
  current.backend.fail(REGISTER, 'lost', 1);
  await app.tap('Lưu');
  await app.see('Bạn đã đăng ký thành công');
  await app.tap('OK');
  // The same in every time zone.
  await app.see(/^08:00 /);
  expect(registrations).toMatchObject([{ idPhaseInjection: 'phase-1', noseInjection: 'Mũi 3' }]);
  expect(registrations[0]).not.toHaveProperty('phaseStatus');
});

test('the doses show although the registrations could not be read, which can be asked for again', async () => {
  current.backend.fail('GET /vacxin/api/v1/register-vaccines', 'offline', 1);
  const app = await openScreen('INFO_VACXIN_SCREEN');
  await app.see('Đã Tiêm Mũi 2');
  await app.tap('Thử lại');
  await app.see('Bạn chưa đăng ký đợt tiêm nào');
});
