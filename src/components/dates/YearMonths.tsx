import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { useToday } from '@/platform/useToday';

import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface YearMonthsProps {
  /** The year that is shown first. */
  firstYear: number;
  /** The month that is marked, if there is one. */
  value: Dayjs | null;
  minMonth?: Dayjs;
  maxMonth?: Dayjs;
  onPick: (month: Dayjs) => void;
}

/** The twelve months of a year that can be turned, to choose one. */
export function YearMonths({ firstYear, value, minMonth, maxMonth, onPick }: YearMonthsProps) {
  const today = useToday();
  const [year, setYear] = useState(firstYear);
  const turn = (text: string, next: number) => {
    const isDisabled =
      (minMonth !== undefined && next < minMonth.year()) ||
      (maxMonth !== undefined && next > maxMonth.year());
    return (
      <Touchable
        label={`Năm ${text.toLowerCase()}`}
        disabled={isDisabled}
        onPress={() => setYear(next)}
        style={styles.turn}
      >
        <Text face="medium" size={FontSizes.medium} color={isDisabled ? Colors.grayText : Colors.blue}>
          {text}
        </Text>
      </Touchable>
    );
  };
  return (
    <>
      <View style={styles.head}>
        {turn('Trước', year - 1)}
        <Text role="heading" face="medium" size={FontSizes.larg}>
          {year}
        </Text>
        {turn('Sau', year + 1)}
      </View>
      <View style={styles.months}>
        {Array.from({ length: 12 }, (_, index) => {
          const month = dayjs().startOf('month').year(year).month(index);
          const isChosen = value !== null && month.isSame(value, 'month');
          const isDisabled =
            (minMonth !== undefined && month.isBefore(minMonth, 'month')) ||
            (maxMonth !== undefined && month.isAfter(maxMonth, 'month'));
          const color = month.isSame(today, 'month') ? Colors.blue : Colors.dark;
          return (
            <Touchable
              key={index}
              disabled={isDisabled}
              accessibilityState={{ selected: isChosen, disabled: isDisabled }}
              onPress={() => onPick(month)}
              style={[styles.month, isChosen && styles.chosen]}
            >
              <Text
                size={FontSizes.medium}
                color={isDisabled ? Colors.grayText : isChosen ? Colors.white : color}
              >
                Tháng {index + 1}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, paddingTop: 8 },
  turn: { minWidth: 72, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  months: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', padding: 12 },
  month: {
    width: '33%',
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.control,
  },
  chosen: { backgroundColor: Colors.blue },
});
