import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ABSENT, COMPLETED, shiftsOf } from '../../../../backend/features/shifts/createShifts';
import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

beforeEach(() => setToday('2025-01-05T09:00:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend();

const open = () => openScreen('WorkingShiftCalendar');

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

/** The days, and the status, that the service was last asked for. */
const asked = () =>
  Object.values(current.backend.calls('WorkingShiftCalendarQuery').at(-1)!.variables).join(' ');

test('asks for exactly the month that is turned to, over the turn of the year', async () => {
  await open();
  await screen.findByLabelText(/^thứ tư, 1 tháng 1: /);
  expect(asked()).toBe('2024-12-01 2025-01-05');
  press('Tháng sau');
  screen.getByText('01/2025');

  press('Tháng trước');
  await screen.findByLabelText(/^thứ ba, 31 tháng 12: /);
  expect(asked()).toBe('2024-12-01 2024-12-31');
  press('Tháng sau');
  await waitFor(() => expect(asked()).toBe('2025-01-01 2025-01-31'));
});

test('reaches to today the next morning, too', async () => {
  setToday('2025-01-31T21:00:00');
  await open();
  await screen.findByLabelText(/^thứ tư, 1 tháng 1: /);
  await leaveAndReturn(() => setToday('2025-02-01T08:00:00'));
  await screen.findByText('02/2025');
  await waitFor(() => expect(asked()).toBe('2025-01-01 2025-02-01'));
});

const everyText = () => screen.getAllByText(/./).map(({ props }) => String(props.children));

test('a late answer changes nothing in the month that was turned to since', async () => {
  current.backend.fail('WorkingShiftCalendarQuery', { delay: 300 }, 1);
  await open();
  press('Tháng trước');
  await screen.findByLabelText(/^thứ ba, 31 tháng 12: /);
  const shown = everyText();
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(everyText()).toEqual(shown);
});

test('a status narrows the month, and goes along to the day', async () => {
  const { tap, topRoute } = await open();
  await screen.findByLabelText(/^thứ tư, 1 tháng 1: /);
  await tap('Bộ lọc');
  await tap('Vắng mặt');
  await tap('Áp dụng bộ lọc');
  await waitFor(() => expect(asked()).toBe('2025-01-01 2025-01-31 Absent'));
  const asks = () => current.backend.calls('WorkingShiftCalendarQuery').length;
  expect(asks()).toBe(2);

  await tap('Bộ lọc');
  await tap('Áp dụng bộ lọc');
  await waitFor(() => expect(asks()).toBe(3));
  fireEvent.press(screen.getByLabelText(/^thứ năm, 2 tháng 1/));
  expect(topRoute()).toMatchObject({
    routeName: 'HistoryDetail',
    params: {
      working_date_greater_than_equal: '2025-01-02',
      working_date_less_than_equal: '2025-01-02',
      filterData: { statusSelected: { label: 'Vắng mặt' } },
    },
  });
});

test('a month that could not be loaded is not an empty one', async () => {
  current.backend.fail('WorkingShiftCalendarQuery', 500, 1);
  await open();
  await screen.findByText('Lỗi kết nối');
  expect(screen.getAllByText('–')).toHaveLength(4);
  fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByLabelText(/^thứ tư, 1 tháng 1: /);
  expect(screen.queryByText('Lỗi kết nối')).toBeNull();
});

test('a shift that turns out to be confirmed when its day is open counts so in its month', async () => {
  const { people } = current.backend.world;
  const missed = shiftsOf(current.backend.world)(people.pharmacist).find(
    ({ working_date }) => working_date === '2025-01-02',
  )!;
  missed.db_status = ABSENT;
  const app = await open();
  fireEvent.press(await screen.findByLabelText(/^thứ năm, 2 tháng 1: Vắng mặt/));
  await app.tap('Gửi yêu cầu xác nhận');
  Object.assign(missed, { db_status: COMPLETED, confirmed_reason: 'Đã xem lại camera' });
  await app.type('Nhập lý do', 'Máy hết pin');
  await app.tap('Xác Nhận');
  await app.see(/^Ca làm việc này vừa được cập nhật/);
  await app.tap('Đóng');
  await app.goBack();
  await screen.findByLabelText(/^thứ năm, 2 tháng 1: Hoàn thành/);
});
