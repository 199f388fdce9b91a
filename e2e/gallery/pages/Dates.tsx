/*
 * Shows the date and time fields, the range filter and the calendars against a fixed moment, with
 * four pieces of state behind them. Controls that share a state value follow each other: a month
 * picked in the field is also the month of the calendar, and a day pressed in that calendar goes
 * back to the field and the first day strip.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';

import { DateField } from '@/components/dates/DateField';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { HorizontalCalendar } from '@/components/dates/HorizontalCalendar';
import { MonthCalendar } from '@/components/dates/MonthCalendar';
import { MonthField } from '@/components/dates/MonthField';
import { TimeField } from '@/components/dates/TimeField';
import { DateRange, type Days } from '@/components/filters/DateRange';
import { ElevatedView } from '@/components/frame/ElevatedView';
import { Colors } from '@/config/theme/Colors';

/**
 * Fixed so that limits, marks and starting values agree on each run. The string has no offset, so
 * dayjs reads it as local time and 09:47 shows in any time zone. The one strip below that is given
 * dayjs() follows the real clock instead.
 */
const now = dayjs('2026-03-18T09:47');

export function Dates() {
  const [month, setMonth] = useState(now);
  // Written by both DateFields, the strips and the month calendar. The first DateField is handed
  // null each time, so a pick there changes the other controls while it stays empty itself.
  const [day, setDay] = useState(now);
  const [time, setTime] = useState(now);
  const [days, setDays] = useState<Days>({ from: '2026-03-02', to: '2026-03-15' });
  // Mark keys are written YYYY-MM-DD with leading zeros. The entry for 2026-03-18 has dots but no
  // colour and falls on the same day as maxDate and the starting day, so the three cases meet in
  // one cell.
  return (
    <View style={{ padding: 16 }}>
      <MonthField value={month} maxMonth={now} onChange={setMonth} />
      <DateField title="Từ ngày" value={null} onChange={setDay} />
      <DateField title="Ngày nghỉ" isForce value={day} minDate={now} onChange={setDay} />
      <TimeField title="Giờ hẹn" value={time} onChange={setTime} />
      <DateTimeField
        title="Thời gian hoàn thành dự kiến"
        isForce
        value={time}
        minDate={now}
        onChange={setTime}
      />
      <DateTimeField title="Thời gian vào" value={null} onChange={setTime} />
      <DateRange value={days} maxDate={now} onChange={setDays} />
      <ElevatedView elevation={5} style={{ marginVertical: 10 }}>
        <HorizontalCalendar currentDate={day} onSelectDate={setDay} />
        <HorizontalCalendar currentDate={dayjs('2026-12-30')} onSelectDate={setDay} />
        <HorizontalCalendar currentDate={dayjs()} onSelectDate={setDay} />
      </ElevatedView>
      <ElevatedView elevation={5} style={{ padding: 8, borderRadius: 8 }}>
        <MonthCalendar
          month={month}
          onMonthChange={setMonth}
          onDayPress={setDay}
          maxDate={now}
          marks={{
            '2026-03-02': { color: Colors.primaryKeyColor, textColor: Colors.white },
            '2026-03-03': { color: Colors.orange, textColor: Colors.white, dots: [Colors.pink] },
            '2026-03-09': {
              color: Colors.blue,
              textColor: Colors.white,
              dots: [Colors.primaryKeyColor, Colors.red, Colors.orange],
            },
            '2026-03-18': { dots: [Colors.grayText] },
          }}
        />
      </ElevatedView>
    </View>
  );
}
