import { waitFor } from '@testing-library/react-native';

import { ABSENT, COMPLETED, shiftsOf } from '../../../../backend/features/shifts/createShifts';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';
import type { ShiftDayParams } from './ShiftDayScreen';

const current = withBackend();

async function openMissedShift(filterData?: ShiftDayParams['filterData']) {
  const { world } = current.backend;
  const shift = shiftsOf(world)(world.people.pharmacist).find(({ db_status }) => db_status === ABSENT)!;
  shift.confirmed_reason = 'Đã xem lại camera';
  const app = await openScreen('HistoryDetail', {
    id: shift.db_id,
    working_date_less_than_equal: shift.working_date,
    filterData,
  });
  await app.tap('Gửi yêu cầu xác nhận');
  async function send(reason: string) {
    await app.type('Nhập lý do', reason);
    await app.tap('Xác Nhận');
  }
  return { app, send, shift };
}

test('a sent request shows its reason, and keeps what the answer says nothing of', async () => {
  const { app, send, shift } = await openMissedShift();
  await send('  ');
  await app.see('Bạn phải nhập lý do');
  await send('Máy hết pin ');
  await app.see('Máy hết pin ');
  await app.see('Đã xem lại camera');
  expect(app.sees('Gửi yêu cầu xác nhận')).toBe(false);
  expect(shift.storeUserWorkingConfirmation).toEqual({ description: 'Máy hết pin ' });
});

test('a shift that no longer fits the filter of the list behind leaves', async () => {
  const { app, send } = await openMissedShift({ statusSelected: { value: 'Completed' } });
  await send('Máy hết pin');
  await app.see('Bạn không có ca làm việc');
});

test('a request whose answer got lost counts as sent', async () => {
  current.backend.fail('CreateStoreUserWorkingConfirmationMutation', 'lost');
  const { app, send } = await openMissedShift();
  await send('Máy hết pin');
  await app.see('Đã xem lại camera');
  await app.see('Máy hết pin');
  expect(['Thông báo', 'Lý do', 'Gửi yêu cầu xác nhận'].filter(app.sees)).toEqual([]);
});

test('a refused request is told, and its reason waits to be sent again', async () => {
  current.backend.fail('CreateStoreUserWorkingConfirmationMutation', 'errors', 1);
  const { app, send, shift } = await openMissedShift();
  await send('Máy hết pin');
  await app.see('Hệ thống đang bận, vui lòng thử lại sau');
  await app.tap('Đóng');
  await app.tap('Xác Nhận');
  await app.see('Máy hết pin');
  await waitFor(() => expect(app.sees('Lý do')).toBe(false));
  expect(shift.storeUserWorkingConfirmation).toEqual({ description: 'Máy hết pin' });
});

test('the history shows a confirmation that its day has found out', async () => {
  const { world } = current.backend;
  const today = world.now().format('YYYY-MM-DD');
  const [latest, ...older] = shiftsOf(world)(world.people.pharmacist)
    .filter(({ working_date }) => working_date < today)
    .toReversed();
  for (const shift of older) shift.db_status = COMPLETED;
  latest!.db_status = ABSENT;
  const app = await openScreen('WorkingShiftTab');
  await app.tap('Lịch sử');
  await app.see('Vắng mặt');
  latest!.db_status = COMPLETED;
  await app.tap('Vắng mặt');
  await app.see(/^Số giờ làm/);
  await app.goBack();
  await app.see('Lịch sử');
  await app.gone('Vắng mặt');
});
