import 'dayjs/locale/vi';

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

dayjs.locale('vi');
beforeEach(() => setToday('2024-01-31T09:00:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend();

const turnBack = () => fireEvent.press(screen.getByLabelText('Tháng trước'));

/** What an operation was last asked for. */
const asked = (operation: string) => Object.values(current.backend.calls(operation).at(-1)!.variables);

test('the history holds this month up to today, and other months whole', async () => {
  setToday('2024-01-15T09:00:00');
  await openScreen('WorkingHistoryScreen');
  await screen.findByText(/Tổng ngày công/);
  expect(asked('HistoryQuery')).toEqual(['2024-01-01', '2024-01-15']);
  turnBack();
  await screen.findAllByText(/Th12$/);
  expect(asked('HistoryQuery')).toEqual(['2023-12-01', '2023-12-31']);
  expect(screen.queryByText(/Th01/)).toBeNull();
});

test("an area manager's visits are those of the whole month, its first and last second included", async () => {
  await openScreen('WorkingHistoryScreen', { type: 'QLKV' });
  turnBack();
  await waitFor(() =>
    expect(asked('HistoryCheckInQLKVQuery')).toEqual(
      expect.arrayContaining(['2023-11-30 23:59:59', '2024-01-01 00:00:00']),
    ),
  );
  await screen.findAllByText(/^Làm việc từ /);
  expect(screen.queryByText(/Tổng ngày công/)).toBeNull();
});

test('the schedule turns to the new month with the day', async () => {
  const app = await openScreen('WorkingScheduleScreen');
  await app.see('01/2024');
  await leaveAndReturn(() => setToday('2024-02-01T08:00:00'));
  await app.see('02/2024');
});

test('the schedule reaches to the end of next month, however short, and starts on the chosen day', async () => {
  await openScreen('WorkingScheduleScreen');
  await screen.findByText('T4, 31/01/2024');
  expect(asked('WorkingShiftQuery')).toEqual(['2024-01-30', '2024-03-01']);
  fireEvent.press(screen.getByLabelText('Tháng sau'));
  fireEvent.press(screen.getByLabelText(/^thứ năm, 29 tháng 2/));
  await screen.findByText('T5, 29/02/2024');
  expect(screen.queryByText('T4, 31/01/2024')).toBeNull();
});
