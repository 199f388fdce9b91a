import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { YearMonths } from '@/components/dates/YearMonths';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

const FIRST_YEAR = 1900;

interface Props {
  value: Dayjs;
  maxMonth: Dayjs;
  onPick: (month: Dayjs) => void;
}

/** Lies at the foot of its page, which stays in use above it. */
export function MonthPicker({ value, maxMonth, onPick }: Props) {
  const [year, setYear] = useState(value.year());
  const turn = (text: string, next: number) => {
    const isDisabled = next < FIRST_YEAR || next > maxMonth.year();
    return (
      <Touchable
        disabled={isDisabled}
        accessibilityState={{ disabled: isDisabled }}
        onPress={() => setYear(next)}
        style={styles.turn}
      >
        <Text size={FontSizes.medium} color={isDisabled ? Colors.grayText : Colors.blue}>
          {text}
        </Text>
      </Touchable>
    );
  };
  return (
    <View style={styles.picker}>
      <View style={styles.head}>
        {turn('Trước', year - 1)}
        <Text role="heading" face="demiBold" size={FontSizes.larg}>
          {year}
        </Text>
        {turn('Sau', year + 1)}
      </View>
      <YearMonths year={year} value={value} maxMonth={maxMonth} onPick={onPick} />
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { borderTopWidth: 1, borderTopColor: Colors.greyBorder, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: { minWidth: 96, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
