import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RouteContext } from '@/navigation/useRoute';
import { createAppStore } from '@/data/createAppStore';
import { screensOf } from '@/store/nav/router';

import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';
import type { ShiftFilterParams } from '../shared/ShiftStatusFilter';
import { ShiftCalendarScreen } from './ShiftCalendarScreen';

beforeEach(() => setToday('2025-01-05T09:00:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend();

function open() {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <RouteContext value={{ route: { key: 'one', routeName: 'WorkingShiftCalendar' }, isOnTop: true }}>
        <ShiftCalendarScreen />
      </RouteContext>
    </Provider>,
  );
  return { openedScreen: () => screensOf(store.getState().nav).at(-1)! };
}

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

/** The days, and the status, that the service was last asked for. */
const asked = () =>
  Object.values(current.backend.calls('WorkingShiftCalendarQuery').at(-1)!.variables).join(' ');

test('asks for exactly the month that is turned to, over the turn of the year', async () => {
  open();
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

const everyText = () => screen.getAllByText(/./).map(({ props }) => String(props.children));

test('a late answer changes nothing in the month that was turned to since', async () => {
  current.backend.fail('WorkingShiftCalendarQuery', { delay: 300 }, 1);
  open();
  press('Tháng trước');
  await screen.findByLabelText(/^thứ ba, 31 tháng 12: /);
  const shown = everyText();
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(everyText()).toEqual(shown);
});

test('a status narrows the month, and goes along to the day', async () => {
  const { openedScreen } = open();
  await screen.findByLabelText(/^thứ tư, 1 tháng 1: /);
  press('Bộ lọc');
  const { filterData, onFilter } = openedScreen().params as ShiftFilterParams;
  expect(filterData).toBeNull();

  const filter = { statusSelected: { id: '4', value: 'Absent', label: 'Vắng mặt' } } as const;
  act(() => onFilter(filter, true));
  await waitFor(() => expect(asked()).toBe('2025-01-01 2025-01-31 Absent'));
  fireEvent.press(screen.getByLabelText(/^thứ năm, 2 tháng 1/));
  expect(openedScreen()).toMatchObject({
    routeName: 'HistoryDetail',
    params: {
      working_date_greater_than_equal: '2025-01-02',
      working_date_less_than_equal: '2025-01-02',
      filterData: filter,
    },
  });
});

test('a month that could not be loaded is not an empty one', async () => {
  current.backend.fail('WorkingShiftCalendarQuery', 500, 1);
  open();
  await screen.findByText('Lỗi kết nối');
  expect(screen.getAllByText('–')).toHaveLength(4);
  fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByLabelText(/^thứ tư, 1 tháng 1: /);
  expect(screen.queryByText('Lỗi kết nối')).toBeNull();
});
