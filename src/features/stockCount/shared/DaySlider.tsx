import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { FilterSection } from '@/components/filters/FilterSection';
import { Slider } from '@/components/inputs/Slider';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';

export interface Period {
  start_time?: string | null;
  end_time?: string | null;
}

interface Props {
  period?: Period | null;
  /** "YYYY-MM-DD", or none. */
  value: string | null;
  onChange: (day: string) => void;
}

/** Chooses one day of a count. One whose days can't be read offers none. */
export function DaySlider({ period, value, onChange }: Props) {
  const start = dayjs(period?.start_time ?? '').startOf('day');
  const length = dayjs(period?.end_time ?? '')
    .startOf('day')
    .diff(start, 'day');
  const canChoose = length >= 0;
  return (
    <FilterSection title={`Ngày kiểm kê: ${dateText(value, 'DD-MM-YYYY') || 'Chưa chọn ngày kiểm kê'}`}>
      {period ? (
        <View style={styles.row}>
          <Text>{canChoose ? start.format('DD-MM') : ''}</Text>
          <Slider
            label="Ngày kiểm kê"
            // Before any, so that the first day can be chosen too.
            value={value && canChoose ? dayjs(value).diff(start, 'day') : -1}
            maximumValue={canChoose ? length : 0}
            step={1}
            disabled={!canChoose}
            onValueChange={(days) => onChange(start.add(days, 'day').format('YYYY-MM-DD'))}
            style={styles.slider}
          />
          <Text>{canChoose ? start.add(length, 'day').format('DD-MM') : ''}</Text>
        </View>
      ) : null}
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  slider: { flex: 1 },
});
