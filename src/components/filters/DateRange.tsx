import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DateField } from '../dates/DateField';

/** Days as the services take them, "YYYY-MM-DD"; either end may stay open. */
export interface Days {
  from: string | null;
  to: string | null;
}

interface Props {
  value: Days;
  onChange: (days: Days) => void;
  /** The last day that either end can be. */
  maxDate?: Dayjs;
}

/** Two days that can't change places, side by side; below each other where a date would not fit. */
export function DateRange({ value, onChange, maxDate }: Props) {
  const { fontScale } = useWindowDimensions();
  const from = value.from ? dayjs(value.from) : undefined;
  const to = value.to ? dayjs(value.to) : undefined;
  return (
    <View style={styles.row}>
      {(['from', 'to'] as const).map((end) => (
        <View key={end} style={[styles.day, { flexBasis: 140 * fontScale }]}>
          <DateField
            title={end === 'from' ? 'Từ ngày' : 'Đến ngày'}
            value={(end === 'from' ? from : to) ?? null}
            minDate={end === 'to' ? from : undefined}
            maxDate={end === 'from' ? (to ?? maxDate) : maxDate}
            onChange={(day) => onChange({ ...value, [end]: day.format('YYYY-MM-DD') })}
            onClear={() => onChange({ ...value, [end]: null })}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  day: { flexGrow: 1 },
});
