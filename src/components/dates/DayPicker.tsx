import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { useToday } from '@/platform/useToday';

import type { Bounds } from './bounds';
import { MonthCalendar } from './MonthCalendar';

interface DayPickerProps extends Bounds {
  value: Dayjs;
  onChange: (day: Dayjs) => void;
}

/** A calendar to choose a day in, opened at the month of the value. */
export function DayPicker({ value, onChange, ...bounds }: DayPickerProps) {
  const [month, setMonth] = useState(value);
  const today = useToday();
  return (
    // Where the last weeks don't fit all the same, it can be seen that they are there.
    <ScrollView
      keyboardShouldPersistTaps="handled"
      persistentScrollbar
      contentContainerStyle={{ paddingHorizontal: 12 }}
    >
      <MonthCalendar
        {...bounds}
        month={month}
        onMonthChange={setMonth}
        onDayPress={onChange}
        isPicker
        chosen={value}
        marks={{ [today]: { textColor: Colors.blue } }}
      />
    </ScrollView>
  );
}
