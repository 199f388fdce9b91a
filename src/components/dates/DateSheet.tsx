import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { PickerSheet } from '../sheets/PickerSheet';
import { Colors } from '@/config/theme/Colors';
import { MonthCalendar } from './MonthCalendar';
import type { PickerProps } from './PickerProps';

interface DateSheetProps extends PickerProps {
  minDate?: Dayjs;
  maxDate?: Dayjs;
}

/** Asks for a day; draw it while the question is open. */
export function DateSheet({ title = 'Chọn ngày', value, onPick, onClose, minDate, maxDate }: DateSheetProps) {
  const [day, setDay] = useState(() => within(value ?? dayjs(), minDate, maxDate));
  const [month, setMonth] = useState(day);
  const today = dayjs().format('YYYY-MM-DD');
  return (
    <PickerSheet title={title} onClose={onClose} onConfirm={() => onPick(day)}>
      <ScrollView contentContainerStyle={{ padding: 12 }}>
        <MonthCalendar
          month={month}
          onMonthChange={setMonth}
          onDayPress={setDay}
          minDate={minDate}
          maxDate={maxDate}
          hasYearArrows
          marks={{
            [today]: { textColor: Colors.blue },
            [day.format('YYYY-MM-DD')]: { color: Colors.blue, textColor: Colors.white, selected: true },
          }}
        />
      </ScrollView>
    </PickerSheet>
  );
}

function within(day: Dayjs, minDate?: Dayjs, maxDate?: Dayjs) {
  if (minDate && day.isBefore(minDate, 'day')) return minDate;
  if (maxDate && day.isAfter(maxDate, 'day')) return maxDate;
  return day;
}
