import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';

import { Overlays } from '@/app/overlays/Overlays';
import { LocationFailure } from '@/platform/LocationFailure';
import { locate } from '@/platform/locator';
import { createAppStore } from '@/data/createAppStore';

import { checkIn, NEW, shiftsOf } from '../../../../backend/features/shifts/createShifts';
import { withBackend } from '../../../../jest/withBackend';
import { CurrentShift } from './CurrentShift';
import { recordShiftEvent } from './recordShiftEvent';

jest.mock('@/platform/locator');

const phone = jest.mocked(locate);
const current = withBackend();

beforeEach(() => phone.mockReset().mockResolvedValue({ coords: { latitude: 10.77, longitude: 106.69 } }));

/** The shift as the service has it. */
function todaysShift() {
  const { world } = current.backend;
  const today = world.now().format('YYYY-MM-DD');
  return shiftsOf(world)(world.people.pharmacist).find(({ working_date }) => working_date === today)!;
}

/** Its starts (1) and ends (2). */
const recorded = () => todaysShift().storeUserWorkingShiftTrackings.map(({ db_status }) => db_status);

async function open(button = 'BẮT ĐẦU') {
  render(
    <Provider store={createAppStore()}>
      <CurrentShift />
      <Overlays />
    </Provider>,
  );
  await screen.findByText(button);
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

function start() {
  press('BẮT ĐẦU');
  press('Đồng ý');
}

test('a shift is started after a question, and ended with a reason', async () => {
  await open();
  press('BẮT ĐẦU');
  screen.getByText('Bạn chắc chắn muốn bắt đầu ca làm việc của bạn.');
  press('Huỷ');
  expect(recorded()).toEqual([]);

  start();
  await screen.findByText('Đang trong ca');
  expect(recorded()).toEqual([1]);

  const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
    buttons![0]!.onPress?.();
  });
  press('KẾT THÚC');
  press('Xác nhận');
  expect(alert.mock.lastCall![1]).toBe('Vui lòng chọn lý do check out !');
  fireEvent.press(screen.getByLabelText('Không khỏe'));
  press('Xác nhận');
  expect(alert.mock.lastCall![1]).toBe('Bạn muốn check out với lý do Không khỏe');
  await screen.findByText('BẮT ĐẦU');
  expect(recorded()).toEqual([1, 2]);
  expect(current.backend.calls('CheckInMutation').at(-1)!.variables).toEqual({
    latitude: 10.77,
    longitude: 106.69,
    checkout_reason_id: 4,
  });
});

test('with an ended session nothing but its dialog is shown, and nothing is recorded', async () => {
  await open();
  current.backend.fail('CheckInMutation', 401, 1);
  start();
  await screen.findByText(/Phiên làm việc hết hạn/);
  screen.getByText('BẮT ĐẦU');
  expect(recorded()).toEqual([]);
});

test('an answer that got lost is looked up: the shift counts as started, once', async () => {
  await open();
  current.backend.fail('CheckInMutation', 'lost', 1);
  start();
  await screen.findByText('Đang trong ca');
  expect(screen.queryByText('Thông báo')).toBeNull();
  expect(recorded()).toEqual([1]);
});

test('while nobody can tell whether the shift has started, it can neither be started nor ended', async () => {
  await open();
  current.backend.fail('CheckInMutation', 'lost', 1);
  phone.mockImplementation(async () => {
    while (current.backend.calls('CheckInQuery').length < 2) await new Promise(setImmediate);
    current.backend.fail('CheckInQuery', 'offline');
    return { coords: { latitude: 10.77, longitude: 106.69 } };
  });
  start();
  await screen.findByText(/chưa rõ ca làm việc đã được ghi nhận hay chưa/);
  press('Đóng');
  await screen.findByText('Lỗi kết nối máy chủ');
  expect(screen.queryByText('BẮT ĐẦU')).toBeNull();

  current.backend.mend();
  press('Thử lại');
  await screen.findByText('Đang trong ca');
  expect(recorded()).toEqual([1]);
});

test('a start that reaches the service late is not sent again', async () => {
  await open();
  current.backend.fail('CheckInMutation', 'offline', 1);
  start();
  await screen.findByText('Lỗi kết nối');
  press('Đóng');
  await screen.findByText('BẮT ĐẦU');
  checkIn(todaysShift(), current.backend.world.now());

  start();
  await screen.findByText('Đang trong ca');
  expect(recorded()).toEqual([1]);
});

test('what another phone has recorded since is taken over, not undone', async () => {
  await open();
  checkIn(todaysShift(), current.backend.world.now());
  start();
  await screen.findByText('Đang trong ca');
  expect(recorded()).toEqual([1]);
});

test('the end of a shift that is no longer the current one does not start the next', async () => {
  checkIn(todaysShift(), current.backend.world.now());
  const ending = { isStart: false, reasonId: 1, shiftOf: {} };
  Object.assign(todaysShift(), { db_status: NEW, checked_in_at: null, storeUserWorkingShiftTrackings: [] });
  await expect(recordShiftEvent(ending)).rejects.toThrow(/chưa ghi nhận bạn kết thúc ca/);
  expect(recorded()).toEqual([]);
});

test('two taps start the shift once', async () => {
  const event = { isStart: true, shiftOf: {} };
  await Promise.all([recordShiftEvent(event), recordShiftEvent(event)]);
  expect(recorded()).toEqual([1]);
});

test('a refusal is shown in the words of the service, and the shift stays as it was', async () => {
  await open();
  current.backend.fail('CheckInMutation', 'errors', 1);
  start();
  await screen.findByText('Hệ thống đang bận, vui lòng thử lại sau');
  press('Đóng');
  await screen.findByText('BẮT ĐẦU');
  expect(recorded()).toEqual([]);
});

test.each([
  ['a refused permission', new LocationFailure('denied'), 'Cấp quyền'],
  ['a position that comes too late', new LocationFailure(3), 'GPS - Timeout'],
  ['a position at 0', null, 'GPS - Vị trí không đúng'],
])('%s is told, and nothing is sent', async (_, failure, title) => {
  if (failure) phone.mockRejectedValue(failure);
  else phone.mockResolvedValue({ coords: { latitude: 0, longitude: 106.69 } });
  await open();
  start();
  await screen.findByText(title);
  press('Đóng');
  screen.getByText('Lỗi định vị cửa hàng');
  expect(current.backend.calls('CheckInMutation')).toEqual([]);
  press('Thử lại');
  screen.getByText('BẮT ĐẦU');
});

test('without reasons to choose from, the shift ends after a question', async () => {
  current.backend.fail('storeWorkingShiftCheckoutReasonQuery', 'empty');
  await recordShiftEvent({ isStart: true, shiftOf: {} });
  await open('KẾT THÚC');
  press('KẾT THÚC');
  await screen.findByText('Bạn chắc chắn muốn kết thúc ca làm việc của bạn.');
  press('Đồng ý');
  await waitFor(() => expect(recorded()).toEqual([1, 2]));
});
