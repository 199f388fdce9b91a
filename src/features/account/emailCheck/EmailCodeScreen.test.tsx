import { act, fireEvent, screen } from '@testing-library/react-native';
import { RecordSource } from 'relay-runtime';

import { EMAIL_CODE } from '../../../../backend/features/account/answers';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';
import { sendEmailCode } from './sendEmailCode';

jest.mock('./sendEmailCode');
const send = jest.mocked(sendEmailCode);

const current = withBackend();
const VERIFY = 'VerifyErpUserEmailVerifyMutation';

const params = { email: 'ha@talvenoria.example', department_id: 3 };

/** A code has been sent, though the service says nothing of it. */
async function open() {
  current.backend.fail('CreateErpUserEmailVerifyMutation', 'nothing', 1);
  await jest.requireActual<{ sendEmailCode: typeof sendEmailCode }>('./sendEmailCode').sendEmailCode(params);
  return openScreen('OPT_POPUP_SCREEN', params);
}

test('a code, copied from the mail, confirms the address, and is kept nowhere', async () => {
  const keep = jest.spyOn(RecordSource.prototype, 'set');
  const app = await open();
  await app.type(/Nhập mã OTP/, `${EMAIL_CODE}\n`);
  await app.tap(/^GỬI MÃ XÁC NHẬN/);
  await app.see(/^Xác nhận email thành công/);
  expect(JSON.stringify(keep.mock.calls)).not.toContain(EMAIL_CODE);
});

test('an address counts as confirmed only if the service has it so, whatever becomes of the answer', async () => {
  const app = await open();
  await app.type(/Nhập mã OTP/, EMAIL_CODE);
  current.backend.fail(VERIFY, 'errors', 1);
  await app.tap(/^GỬI MÃ XÁC NHẬN/);
  await app.see(/^Mã OTP hết hạn hoặc không chính xác/);
  current.backend.fail(VERIFY, 'lost', 1);
  await app.tap(/^GỬI MÃ XÁC NHẬN/);
  await app.see(/^Xác nhận email thành công/);
});

test('a service that says nothing against a code has taken it', async () => {
  const app = await open();
  await app.type(/Nhập mã OTP/, EMAIL_CODE);
  current.backend.fail(VERIFY, 'ignored', 1);
  await app.tap(/^GỬI MÃ XÁC NHẬN/);
  await app.see(/^Xác nhận email thành công/);
});

test('sends the code again only when the minute is over', async () => {
  jest.useFakeTimers();
  await openScreen('OPT_POPUP_SCREEN', params);
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const askAgain = () => act(async () => fireEvent.press(screen.getByText(/GỬI LẠI OTP/)));

  await wait(58);
  screen.getByText(/GỬI LẠI OTP \(1s\)/);
  await askAgain();
  fireEvent.press(screen.getByText('Đóng / Close'));
  expect(send).not.toHaveBeenCalled();

  await wait(1);
  fireEvent.press(screen.getByText(/^GỬI MÃ XÁC NHẬN/));
  screen.getByText(/^Bạn chưa nhập opt/);
  await askAgain();
  expect(send).toHaveBeenCalledWith(params);
  expect(screen.queryByText(/^Bạn chưa nhập opt/)).toBeNull();
  fireEvent.press(screen.getByText('Đóng / Close'));
  screen.getByText(/GỬI LẠI OTP \(59s\)/);
});
