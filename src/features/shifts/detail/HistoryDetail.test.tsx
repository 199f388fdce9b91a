import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Overlays } from '@/app/overlays/Overlays';
import { RouteContext } from '@/navigation/useRoute';
import { createAppStore } from '@/data/createAppStore';

import { ABSENT, shiftsOf } from '../../../../backend/features/shifts/createShifts';
import { withBackend } from '../../../../jest/withBackend';
import { HistoryDetail, type HistoryDetailParams } from './HistoryDetail';

const current = withBackend();

async function openMissedShift(filterData?: HistoryDetailParams['filterData']) {
  const { world } = current.backend;
  const shift = shiftsOf(world)(world.people.pharmacist).find(({ db_status }) => db_status === ABSENT)!;
  shift.confirmed_reason = 'Đã xem lại camera';
  const params = { id: shift.db_id, working_date_less_than_equal: shift.working_date, filterData };
  render(
    <Provider store={createAppStore()}>
      <RouteContext value={{ route: { key: 'one', routeName: 'HistoryDetail', params }, isOnTop: true }}>
        <HistoryDetail />
      </RouteContext>
      <Overlays />
    </Provider>,
  );
  fireEvent.press(await screen.findByText('Gửi yêu cầu xác nhận'));
  return shift;
}

function send(reason: string) {
  fireEvent.changeText(screen.getByLabelText('Nhập lý do'), reason);
  fireEvent.press(screen.getByText('Xác Nhận'));
}

test('a sent request shows its reason, and keeps what the answer says nothing of', async () => {
  const shift = await openMissedShift();
  send('  ');
  screen.getByText('Bạn phải nhập lý do');
  send('Máy hết pin ');
  await screen.findByText('Máy hết pin ');
  screen.getByText('Đã xem lại camera');
  expect(screen.queryByText('Gửi yêu cầu xác nhận')).toBeNull();
  expect(shift.storeUserWorkingConfirmation).toEqual({ description: 'Máy hết pin ' });
});

test('a shift that no longer fits the filter of the list behind leaves', async () => {
  await openMissedShift({ statusSelected: { value: 'Completed' } });
  send('Máy hết pin');
  await screen.findByText('Bạn không có ca làm việc');
});

test('a request whose answer got lost is shown as sent', async () => {
  current.backend.fail('CreateStoreUserWorkingConfirmationMutation', 'lost');
  await openMissedShift();
  send('Máy hết pin');
  await screen.findByText('App đang có lỗi, bạn vui lòng thử lại lần sau');
  await screen.findByText('Máy hết pin');
  expect(screen.queryByText('Gửi yêu cầu xác nhận')).toBeNull();
});

test('a refused request is told, and can be sent again', async () => {
  current.backend.fail('CreateStoreUserWorkingConfirmationMutation', 'errors');
  await openMissedShift();
  send('Máy hết pin');
  await screen.findByText('Hệ thống đang bận, vui lòng thử lại sau');
  fireEvent.press(screen.getByText('Đóng'));
  screen.getByText('Gửi yêu cầu xác nhận');
});
