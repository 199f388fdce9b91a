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
  /** Neither end can be taken back. A first day beyond the last one moves that along. */
  isForce?: boolean;
  format?: string;
}

/** Two days that can't change places, side by side; below each other where a date would not fit. */
export function DateRange({ value, onChange, maxDate, isForce = false, format }: Props) {
  const { fontScale } = useWindowDimensions();
  const from = value.from ? dayjs(value.from) : undefined;
  const to = value.to ? dayjs(value.to) : undefined;

  function choose(end: keyof Days, day: string) {
    const isBeyond = end === 'from' && value.to !== null && day > value.to;
    onChange({ ...value, [end]: day, ...(isBeyond && { to: day }) });
  }

  return (
    <View style={styles.row}>
      {(['from', 'to'] as const).map((end) => (
        <View key={end} style={[styles.day, { flexBasis: 54 + 90 * fontScale }]}>
          <DateField
            title={end === 'from' ? 'Từ ngày' : 'Đến ngày'}
            value={(end === 'from' ? from : to) ?? null}
            minDate={end === 'to' ? from : undefined}
            maxDate={end === 'from' && !isForce ? (to ?? maxDate) : maxDate}
            isForce={isForce}
            format={format}
            containerStyle={styles.field}
            onChange={(day) => choose(end, day.format('YYYY-MM-DD'))}
            onClear={isForce ? undefined : () => onChange({ ...value, [end]: null })}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  day: { flexGrow: 1 },
  // On most phones both days just fit into a dialog.
  field: { gap: 0, paddingRight: 6 },
});
