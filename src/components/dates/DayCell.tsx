import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Text } from '../Text';

export interface DayMark {
  /** Fills a circle behind the number. */
  color?: string;
  textColor?: string;
  /** Colours of the dots below the number. */
  dots?: readonly (string | undefined)[];
  /** Said to screen readers: whether the day is chosen, and what its colour means. */
  selected?: boolean;
  label?: string | null;
}

interface DayCellProps {
  date: Dayjs;
  isDisabled: boolean;
  mark?: DayMark;
}

const numberColor = ({ isDisabled, mark }: Omit<DayCellProps, 'date'>) => {
  if (isDisabled && !mark?.color) return Colors.grayText;
  return mark?.textColor ?? Colors.charcoal_grey;
};

/** A day's number in the circle and over the dots that its mark gives it. */
export const DayCell = ({ date, isDisabled, mark }: DayCellProps) => (
  <>
    <View style={[styles.circle, { backgroundColor: mark?.color }]}>
      <Text size={16} maxFontSizeMultiplier={1.3} color={numberColor({ isDisabled, mark })}>
        {date.date()}
      </Text>
    </View>
    <View style={styles.dots}>
      {mark?.dots?.map((color, index) => (
        <View key={index} style={[styles.dot, { backgroundColor: color }]} />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  circle: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  dots: { flexDirection: 'row', gap: 2, marginTop: 3 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
