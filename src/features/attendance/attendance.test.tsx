/*
 * Runs the history tab and the attendance detail against a test backend, checking what is asked,
 * what is shown and where a press leads. The expected uid and date are worked out from the
 * backend's own shifts, so they follow its data. Failures are planted by naming the route of the
 * call that should fail.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { COMPLETED, shiftsOf } from '../../../backend/features/shifts/createShifts';
import { openPage, openScreen } from '../../../jest/openScreen';
import { withBackend } from '../../../jest/withBackend';
import { AttendanceHistoryTab } from './AttendanceHistoryTab';

const LIST = 'GET /portal/hris-svc/api/v1/attendances';
/**
 * The backend's name for the route, with `:uid` as a placeholder, so it covers the detail of
 * whichever record is opened.
 */
const DETAIL = `${LIST}/:uid`;

const current = withBackend();

/** The latest shift that was worked to its end. */
function workedShift() {
  // findLast gives the latest shift only as long as shiftsOf lists the oldest first.
  const { world } = current.backend;
  const shift = shiftsOf(world)(world.people.pharmacist).findLast(
    ({ db_status }) => db_status === COMPLETED,
  )!;
  // Turns the stored date into the one on screen: 2024-05-07 becomes 07-05-2024.
  const [year, month, day] = shift.working_date.split('-');
  return { shift, uid: `attendance-${shift.db_id}`, date: `${day}-${month}-${year}` };
}

test('the history asks for the latest records, page by page, and leads to one of them', async () => {
  const app = await openPage(<AttendanceHistoryTab />);
  const { uid, date } = workedShift();
  await app.see(date);
  // Reaching the end of the list is what makes it ask for page 2.
  fireEvent(screen.getByTestId('paged-list'), 'endReached');
  await waitFor(() => expect(current.backend.calls(LIST)).toHaveLength(2));
  const asked = { limit: '20', sort_by: 'id', sort_order: 'desc', lang: 'vi' };
  expect(current.backend.calls(LIST).map(({ variables }) => variables)).toEqual([
    { page: '1', ...asked },
    { page: '2', ...asked },
  ]);
  await app.tap(date);
  expect(app.topRoute()).toMatchObject({ routeName: 'HISTORY_DETAIL_DATA_SCREEN', params: { uid } });
});

test('a record shows its start and its end, and a request bar that is no button, for nobody would get it', async () => {
  const { shift, uid, date } = workedShift();
  // Only the first answer is broken, so the retry below gets the record.
  current.backend.fail(DETAIL, 'html', 1);
  const app = await openScreen('HISTORY_DETAIL_DATA_SCREEN', { uid });
  await app.tap('Thử lại');
  for (const text of [date, 'Hoàn thành', 'Vào ca', 'Kết thúc ca', shift.storeWorkingShift.name])
    await app.see(text);
  // The two checks belong together: the text is drawn, but hidden from accessibility, so it is
  // found only when hidden elements are included.
  expect(app.sees('Gửi yêu cầu xác nhận')).toBe(false);
  expect(screen.getByText('Gửi yêu cầu xác nhận', { includeHiddenElements: true })).toBeTruthy();
});

test('an ended session is said, here too', async () => {
  current.backend.fail(LIST, 401);
  const app = await openPage(<AttendanceHistoryTab />);
  await app.see(/Phiên làm việc hết hạn/);
});
