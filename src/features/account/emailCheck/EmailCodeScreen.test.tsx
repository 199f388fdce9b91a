import { act, fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../../jest/openScreen';
import { sendEmailCode } from './sendEmailCode';

jest.mock('./sendEmailCode');
const send = jest.mocked(sendEmailCode).mockResolvedValue({ createErpUserEmailVerify: true });

const params = { email: 'ha@talvenoria.example', department_id: 3 };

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
  await askAgain();
  expect(send).toHaveBeenCalledWith(params);
  fireEvent.press(screen.getByText('Đóng / Close'));
  screen.getByText(/GỬI LẠI OTP \(59s\)/);
});
