import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { DateRange } from '../filters/DateRange';
import { DateField } from './DateField';
import { DateTimeField } from './DateTimeField';
import { MonthCalendar } from './MonthCalendar';
import { TimeField } from './TimeField';

const today = dayjs('2026-03-18T09:47');
const press = (label: string | RegExp) => fireEvent.press(screen.getByLabelText(label));

it('takes a day only once it is confirmed', () => {
  const onChange = jest.fn();
  render(<DateField title="Từ ngày" value={today} maxDate={today} onChange={onChange} />);

  press('Từ ngày: 18/03/2026');
  press('thứ hai, 2 tháng 3');
  press('Hủy');
  expect(onChange).not.toHaveBeenCalled();

  press('Từ ngày: 18/03/2026');
  press('Tháng trước');
  press('thứ bảy, 28 tháng 2');
  press('Chọn');
  expect(onChange.mock.lastCall[0].format('YYYY-MM-DD')).toBe('2026-02-28');
  expect(screen.queryByLabelText('Chọn')).toBeNull();
});

it('changes the time, and keeps the day', () => {
  const onChange = jest.fn();
  render(<TimeField title="Giờ hẹn" value={today} onChange={onChange} />);
  press('Giờ hẹn: 09:47');
  press('8 giờ');
  press('48 phút');
  press('Chọn');
  expect(onChange.mock.lastCall[0].format('YYYY-MM-DD HH:mm:ss')).toBe('2026-03-18 08:48:00');
});

it('keeps day and time in one value, so that an added minute leads into the next day', () => {
  const onChange = jest.fn();
  render(<DateTimeField title="Hẹn xong" value={today.hour(22).minute(58)} onChange={onChange} />);
  press('Hẹn xong: 18/03/2026, 22:58');
  press('thứ ba, 31 tháng 3');
  fireEvent.press(screen.getByText(/^Lúc/));
  press('23 giờ');
  press('59 phút');
  press('Chọn');
  const promised = onChange.mock.lastCall[0];
  expect(promised.format('YYYY-MM-DD HH:mm:ss')).toBe('2026-03-31 23:59:00');
  expect(promised.add(1, 'minute').format('YYYY-MM-DD HH:mm:ss')).toBe('2026-04-01 00:00:00');
});

it('never leaves the bounds of a time, whichever half of it is chosen last', () => {
  render(<DateTimeField title="Hẹn xong" value={today} minDate={today} onChange={jest.fn()} />);
  press('Hẹn xong: 18/03/2026, 09:47');
  fireEvent.press(screen.getByText(/^Lúc/));
  press('8 giờ');
  screen.getByText('Lúc 09:47');
  fireEvent.press(screen.getByText(/^Ngày/));
  press('thứ năm, 19 tháng 3');
  fireEvent.press(screen.getByText(/^Lúc/));
  press('8 giờ');
  screen.getByText('Lúc 08:47');
  fireEvent.press(screen.getByText(/^Ngày/));
  press('thứ tư, 18 tháng 3');
  screen.getByText('Lúc 09:47');
});

it('lets the ends of a range not change places', () => {
  const onChange = jest.fn();
  render(<DateRange value={{ from: '2026-03-10', to: '2026-03-18' }} onChange={onChange} />);
  press('Đến ngày: 18/03/2026');
  press('thứ hai, 9 tháng 3');
  press('Chọn');
  expect(onChange).toHaveBeenLastCalledWith({ from: '2026-03-10', to: '2026-03-18' });
  press('Từ ngày: 10/03/2026');
  press('thứ năm, 19 tháng 3');
  press('thứ tư, 18 tháng 3');
  press('Chọn');
  expect(onChange).toHaveBeenLastCalledWith({ from: '2026-03-18', to: '2026-03-18' });
});

it('opens no day and no month after the last one', () => {
  const onMonthChange = jest.fn();
  const onDayPress = jest.fn();
  render(
    <MonthCalendar month={today} maxDate={today} onMonthChange={onMonthChange} onDayPress={onDayPress} />,
  );
  press('Tháng sau');
  press('thứ năm, 19 tháng 3');
  expect(onMonthChange).not.toHaveBeenCalled();
  expect(onDayPress).not.toHaveBeenCalled();

  press('thứ tư, 18 tháng 3');
  expect(onDayPress).toHaveBeenCalledTimes(1);
});
