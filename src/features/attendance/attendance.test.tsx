import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { Overlays } from '@/app/overlays/Overlays';
import { RouteContext } from '@/navigation/useRoute';
import { createAppStore } from '@/data/createAppStore';
import { screensOf } from '@/store/nav/router';

import { COMPLETED, shiftsOf } from '../../../backend/features/shifts/createShifts';
import { withBackend } from '../../../jest/withBackend';
import { AttendanceHistoryTab } from './AttendanceHistoryTab';
import { HistoryDetailDataScreen } from './HistoryDetailDataScreen';

const LIST = 'GET /portal/hris-svc/api/v1/attendances';
const DETAIL = `${LIST}/:uid`;

const current = withBackend();

function open(page: ReactNode, params = {}) {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <RouteContext value={{ route: { key: 'one', routeName: 'Any', params }, isOnTop: true }}>
        {page}
      </RouteContext>
      <Overlays />
    </Provider>,
  );
  return { openedScreen: () => screensOf(store.getState().nav).at(-1)! };
}

/** The latest shift that was worked to its end. */
function workedShift() {
  const { world } = current.backend;
  const shift = shiftsOf(world)(world.people.pharmacist).findLast(
    ({ db_status }) => db_status === COMPLETED,
  )!;
  const [year, month, day] = shift.working_date.split('-');
  return { shift, uid: `attendance-${shift.db_id}`, date: `${day}-${month}-${year}` };
}

test('the history asks for the latest records, page by page, and leads to one of them', async () => {
  const { openedScreen } = open(<AttendanceHistoryTab />);
  const { uid, date } = workedShift();
  const row = await screen.findByText(date);
  fireEvent(screen.getByTestId('paged-list'), 'endReached');
  await waitFor(() => expect(current.backend.calls(LIST)).toHaveLength(2));
  const asked = { limit: '20', sort_by: 'id', sort_order: 'desc', lang: 'vi' };
  expect(current.backend.calls(LIST).map(({ variables }) => variables)).toEqual([
    { page: '1', ...asked },
    { page: '2', ...asked },
  ]);
  fireEvent.press(row);
  expect(openedScreen()).toMatchObject({ routeName: 'HISTORY_DETAIL_DATA_SCREEN', params: { uid } });
});

test('a record shows its start and its end, and offers no request that nobody would get', async () => {
  const { shift, uid, date } = workedShift();
  current.backend.fail(DETAIL, 'html', 1);
  open(<HistoryDetailDataScreen />, { uid });
  fireEvent.press(await screen.findByText('Thử lại'));
  await screen.findByText(date);
  screen.getByText('Vào ca');
  screen.getByText('Kết thúc ca');
  screen.getByText(shift.storeWorkingShift.name);
  expect(screen.queryByText('Gửi yêu cầu xác nhận')).toBeNull();
});

test('an ended session is said, here too', async () => {
  current.backend.fail(LIST, 401);
  open(<AttendanceHistoryTab />);
  await screen.findByText(/Phiên làm việc hết hạn/);
});
