import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { LocationFailure } from '@/platform/LocationFailure';
import { locate } from '@/platform/locator';
import { storage } from '@/platform/storage';
import { actions } from '@/store/actions';

import { checkIn, checkOut, NEW, shiftsOf } from '../../../../backend/features/shifts/createShifts';
import { openPage } from '../../../../jest/openScreen';
import { standAt } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';
import { CurrentShift } from './CurrentShift';
import { recordShiftEvent } from './recordShiftEvent';

const current = withBackend();
const place = { latitude: 10.77, longitude: 106.69 };
beforeEach(() => standAt(place));

const now = () => current.backend.world.now();

/** The shift as the service has it. */
function todaysShift() {
  const { world } = current.backend;
  const today = now().format('YYYY-MM-DD');
  return shiftsOf(world)(world.people.pharmacist).find(({ working_date }) => working_date === today)!;
}

/** The same as a screen has it. */
function seenShift() {
  const { checked_in_at, checked_out_at, storeWorkingShift } = todaysShift();
  const { name, start_time, end_time } = storeWorkingShift;
  return { checked_in_at, checked_out_at, storeWorkingShift: { name, start_time, end_time } };
}

/** Its starts (1) and ends (2). */
const recorded = (shift = todaysShift()) =>
  shift.storeUserWorkingShiftTrackings.map(({ db_status }) => db_status);

async function open() {
  const app = await openPage(<CurrentShift />);
  return {
    ...app,
    start: async () => {
      await app.tap('BẮT ĐẦU');
      await app.tap('Đồng ý');
    },
    end: async () => {
      await app.tap('KẾT THÚC');
      fireEvent.press(await screen.findByLabelText('Không khỏe'));
      await app.tap('Xác nhận');
      await app.tap('Đồng ý');
    },
  };
}

test('the shift of the store to which the employee has moved is shown, not that of the one before', async () => {
  const app = await open();
  await app.see('BẮT ĐẦU');
  const data = current.backend.world.stores[4]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  const { latitude, longitude } = data;
  await waitFor(() =>
    expect(current.backend.calls('CheckInQuery').at(-1)!.variables).toEqual({ latitude, longitude }),
  );
});

test('a shift is started after a question, and ended with a reason', async () => {
  const app = await open();
  await app.tap('BẮT ĐẦU');
  await app.see('Bạn chắc chắn muốn bắt đầu ca làm việc của bạn.');
  await app.tap('Huỷ');
  expect(recorded()).toEqual([]);

  await app.start();
  await app.see('Đang trong ca');
  expect(recorded()).toEqual([1]);

  await app.tap('KẾT THÚC');
  await app.tap('Xác nhận');
  await app.see('Vui lòng chọn lý do check out !');
  await app.tap('OK');
  fireEvent.press(await screen.findByLabelText('Không khỏe'));
  await app.tap('Xác nhận');
  await app.see('Bạn muốn check out với lý do Không khỏe');
  await app.tap('Đồng ý');
  await app.see('BẮT ĐẦU');
  expect(recorded()).toEqual([1, 2]);
  expect(current.backend.calls('CheckInMutation').at(-1)!.variables).toEqual({
    ...place,
    checkout_reason_id: 4,
  });
});

test('with an ended session nothing but its dialog is shown, and nothing is recorded', async () => {
  const app = await open();
  current.backend.fail('CheckInMutation', 401, 1);
  await app.start();
  await app.see(/Phiên làm việc hết hạn/);
  expect(recorded()).toEqual([]);
});

test('an answer that got lost is looked up: the shift counts as started, once', async () => {
  const app = await open();
  current.backend.fail('CheckInMutation', 'lost', 1);
  await app.start();
  await app.see('Đang trong ca');
  expect(app.sees('Thông báo')).toBe(false);
  expect(recorded()).toEqual([1]);
});

test.each([
  ['started', 'KẾT THÚC', [1]],
  ['ended', 'BẮT ĐẦU', [1, 2]],
])(
  'while nobody can tell whether the shift has %s, it can neither be started nor ended',
  async (what, next, events) => {
    if (what === 'ended') checkIn(todaysShift(), now());
    const app = await open();
    current.backend.fail('CheckInMutation', 'lost', 1);
    await (what === 'ended' ? app.end() : app.start());
    while (current.backend.calls('CheckInMutation').length === 0) await new Promise(setImmediate);
    current.backend.fail('CheckInQuery', 'offline');
    await app.see(/chưa rõ ca làm việc đã được ghi nhận hay chưa/);
    await app.tap('Đóng');
    await app.see('Lỗi kết nối máy chủ');
    expect(['BẮT ĐẦU', 'KẾT THÚC', 'Xác nhận'].filter(app.sees)).toEqual([]);

    current.backend.mend();
    await app.tap('Thử lại');
    await app.see(next);
    expect(recorded()).toEqual(events);
  },
);

test('a shift that is started again at once is not shown as it was after its end', async () => {
  checkIn(todaysShift(), now());
  const app = await open();
  const { backend } = current;
  backend.fail('CheckInMutation', { delay: 100 }, 1);
  await app.end();
  while (backend.calls('CheckInMutation').length === 0) await new Promise(setImmediate);
  backend.fail('CheckInQuery', { late: 2000 }, 1);
  await app.start();
  await app.see('Đang trong ca');
  await act(() => new Promise((resolve) => setTimeout(resolve, 2500)));
  expect(app.sees('Đang trong ca')).toBe(true);
});

test('a start that reaches the service late is not sent again', async () => {
  const app = await open();
  current.backend.fail('CheckInMutation', 'offline', 1);
  await app.start();
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  await app.see('BẮT ĐẦU');
  checkIn(todaysShift(), now());

  await app.start();
  await app.see('Đang trong ca');
  expect(recorded()).toEqual([1]);
});

test.each([
  ['a start', 'BẮT ĐẦU', /^Ca này đã bắt đầu lúc/, 'KẾT THÚC'],
  ['an end', 'KẾT THÚC', /^Ca này đã kết thúc lúc/, 'BẮT ĐẦU'],
])('%s that another phone has recorded is told, and not undone', async (_, button, message, next) => {
  const isEnd = button === 'KẾT THÚC';
  if (isEnd) checkIn(todaysShift(), now());
  const app = await open();
  await app.see(button);
  if (isEnd) checkOut(todaysShift(), now());
  else checkIn(todaysShift(), now());
  const before = recorded();
  await (isEnd ? app.end() : app.start());
  await app.see(message);
  await app.tap('Đóng');
  await app.see(next);
  expect(app.sees('Xác nhận')).toBe(false);
  expect(recorded()).toEqual(before);
});

test('a shift whose hours have changed while it is worked is not said to have just begun', async () => {
  checkIn(todaysShift(), now());
  const app = await open();
  await app.see('KẾT THÚC');
  const { storeWorkingShift } = todaysShift();
  todaysShift().storeWorkingShift = { ...storeWorkingShift, end_time: '23:45:00' };
  await app.end();
  await app.see('Ca hiện tại của bạn vừa thay đổi. Vui lòng xem lại trước khi tiếp tục.');
  expect(recorded()).toEqual([1]);
});

test('a start on a slow network ends with its session, and not the running shift of the next employee', async () => {
  const { world } = current.backend;
  const colleague = world.people.storeManager;
  const app = await open();
  let find = (_: { coords: typeof place }) => {};
  jest.mocked(locate).mockReturnValueOnce(new Promise((resolve) => (find = resolve)));
  await app.start();

  act(() => void app.store.dispatch(actions.removeUser()));
  storage.set({ token: world.sessions.open(colleague) });
  const hers = shiftsOf(world)(colleague).find(
    ({ working_date }) => working_date === todaysShift().working_date,
  )!;
  find({ coords: place });
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect([recorded(), recorded(hers)]).toEqual([[], []]);
});

test('what another phone records while the position is being found is told, not undone', async () => {
  checkIn(todaysShift(), now().subtract(1, 'hour'));
  const app = await open();
  jest.mocked(locate).mockImplementationOnce(async () => {
    checkOut(todaysShift(), now());
    return { coords: place };
  });
  await app.end();
  await app.see(`Ca này đã kết thúc lúc ${todaysShift().checked_out_at!.slice(11, 16)}`);
  await app.tap('Đóng');
  await app.see('BẮT ĐẦU');
  expect(recorded()).toEqual([1, 2]);
});

test.each([false, true])(
  'a night shift is ended on the morning after, and gives way to the next',
  async (isAnswerLost) => {
    const { world } = current.backend;
    const lastNights = shiftsOf(world)(world.people.pharmacist).findLast(
      ({ working_date }) => working_date < todaysShift().working_date,
    )!;
    const storeWorkingShift = { name: 'Ca đêm', start_time: '22:00:00', end_time: '06:00:00' };
    Object.assign(lastNights, { storeWorkingShift, storeUserWorkingShiftTrackings: [] });
    const start = now().subtract(1, 'day').hour(22).minute(5);
    checkIn(lastNights, start);
    const app = await open();
    await app.see('22:00 - 06:00');
    await app.see(`Đang trong ca từ ${start.format('HH:mm, DD-MM-YYYY')}`);
    if (isAnswerLost) current.backend.fail('CheckInMutation', 'lost', 1);
    await app.end();
    await app.see('BẮT ĐẦU');
    await app.gone('22:00 - 06:00');
    expect(app.sees('Thông báo')).toBe(false);
    expect([recorded(lastNights), recorded()]).toEqual([[1, 2], []]);
  },
);

test('the end of a shift that is no longer the current one does not start the next', async () => {
  checkIn(todaysShift(), now());
  const ending = { isStart: false, reasonId: 1, seen: seenShift(), shiftOf: {} };
  Object.assign(todaysShift(), { db_status: NEW, checked_in_at: null, storeUserWorkingShiftTrackings: [] });
  await expect(recordShiftEvent(ending)).rejects.toThrow(/không ở trong ca nào/);
  expect(recorded()).toEqual([]);
});

test('two taps start the shift once', async () => {
  const event = { isStart: true, seen: seenShift(), shiftOf: {} };
  await Promise.all([recordShiftEvent(event), recordShiftEvent(event)]);
  expect(recorded()).toEqual([1]);
});

test('an end that was refused can be sent again with the reason that was chosen', async () => {
  checkIn(todaysShift(), now());
  const app = await open();
  current.backend.fail('CheckInMutation', 'errors', 1);
  await app.end();
  await app.see('Hệ thống đang bận, vui lòng thử lại sau');
  await app.tap('Đóng');
  expect(recorded()).toEqual([1]);

  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('BẮT ĐẦU');
  expect(recorded()).toEqual([1, 2]);
});

test.each([
  ['a refused permission', new LocationFailure('denied'), 'Cấp quyền'],
  ['a position that comes too late', new LocationFailure(3), 'GPS - Timeout'],
  ['a position at 0', null, 'GPS - Vị trí không đúng'],
])('%s is told, and nothing is sent', async (_, failure, title) => {
  const app = await open();
  if (failure) jest.mocked(locate).mockRejectedValueOnce(failure);
  else standAt({ latitude: 0, longitude: 106.69 });
  await app.start();
  await app.see(title);
  await app.tap('Đóng');
  await app.see('Lỗi định vị cửa hàng');
  expect(current.backend.calls('CheckInMutation')).toEqual([]);
  await app.tap('Thử lại');
  await app.see('BẮT ĐẦU');
});

test('a shift that was ended after a position had failed shows its end', async () => {
  checkIn(todaysShift(), now());
  const app = await open();
  await app.see('KẾT THÚC');
  jest.mocked(locate).mockRejectedValueOnce(new LocationFailure(3));
  await app.end();
  await app.tap('Đóng');
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('BẮT ĐẦU');
  expect(app.sees('Lỗi định vị cửa hàng')).toBe(false);
  expect(recorded()).toEqual([1, 2]);
});

test('without reasons to choose from, the shift ends after a question', async () => {
  current.backend.fail('storeWorkingShiftCheckoutReasonQuery', 'empty');
  checkIn(todaysShift(), now());
  const app = await open();
  await app.tap('KẾT THÚC');
  await app.see('Bạn chắc chắn muốn kết thúc ca làm việc của bạn.');
  await app.tap('Đồng ý');
  await waitFor(() => expect(recorded()).toEqual([1, 2]));
});
