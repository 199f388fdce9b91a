import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { DateField } from './DateField';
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
