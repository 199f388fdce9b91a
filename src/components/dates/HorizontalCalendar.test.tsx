import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { HorizontalCalendar } from './HorizontalCalendar';

const onSelectDate = jest.fn();
const strip = (day: string) => <HorizontalCalendar currentDate={dayjs(day)} onSelectDate={onSelectDate} />;
const days = () => screen.getAllByText(/^\d\d$/).map((day) => day.props.children);
const press = (label: string | RegExp) => fireEvent.press(screen.getByLabelText(label));

test('arrows turn the week without choosing; a tap chooses without turning', () => {
  render(strip('2026-12-28'));
  expect(days()).toEqual(['25', '26', '27', '28', '29', '30', '31']);
  screen.getByText('tháng 12, 2026');

  press('Tuần sau');
  expect(days()).toEqual(['01', '02', '03', '04', '05', '06', '07']);
  press('Tuần trước');
  expect(onSelectDate).not.toHaveBeenCalled();

  press('thứ năm, 31 tháng 12');
  expect(onSelectDate.mock.lastCall[0].format('YYYY-MM-DD')).toBe('2026-12-31');
  screen.rerender(strip('2026-12-31'));
  expect(days()[0]).toBe('25');
});

test('follows a day that is chosen elsewhere, and names both months and years of its week', () => {
  render(strip('2026-03-18'));
  screen.rerender(strip('2026-12-31'));
  expect(days()).toEqual(['28', '29', '30', '31', '01', '02', '03']);
  screen.getByText('tháng 12, 2026 – tháng 1, 2027');
  screen.rerender(strip('2026-01-31'));
  screen.getByText('tháng 1 – tháng 2, 2026');
});
