import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { Button } from '../buttons/Button';
import { BottomSheet } from '../sheets/BottomSheet';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { PickerProps } from './PickerProps';
import { YearMonths } from './YearMonths';

interface MonthSheetProps extends PickerProps {
  minMonth?: Dayjs;
  maxMonth?: Dayjs;
  /** The year that is shown first; that of the chosen month unless given. */
  firstYear?: number;
  /** The button that takes the marked month. Without it, a tap on one is enough. */
  confirmText?: string;
}

/** Asks for a month; draw it while the question is open. */
export function MonthSheet({
  title = 'Chọn tháng',
  value,
  onPick,
  onClose,
  minMonth,
  maxMonth,
  firstYear,
  confirmText,
}: MonthSheetProps) {
  const [marked, setMarked] = useState(value ?? null);
  const chosen = value ?? dayjs();
  const [year, setYear] = useState(firstYear ?? chosen.year());
  const isFirstYear = minMonth !== undefined && year <= minMonth.year();
  const isLastYear = maxMonth !== undefined && year >= maxMonth.year();

  function take(month: Dayjs | null) {
    onClose();
    if (month) onPick(month);
  }

  return (
    <BottomSheet visible title={title} onClose={onClose}>
      <View style={styles.head}>
        <YearButton text="Trước" disabled={isFirstYear} onPress={() => setYear(year - 1)} />
        <Text role="heading" face="medium" size={FontSizes.larg}>
          {year}
        </Text>
        <YearButton text="Sau" disabled={isLastYear} onPress={() => setYear(year + 1)} />
      </View>
      <ScrollView>
        <YearMonths
          year={year}
          value={marked}
          minMonth={minMonth}
          maxMonth={maxMonth}
          onPick={(month) => (confirmText ? setMarked(month) : take(month))}
        />
      </ScrollView>
      {confirmText ? (
        <View style={styles.foot}>
          <Button text={confirmText} onPress={() => take(marked)} />
        </View>
      ) : null}
    </BottomSheet>
  );
}

const YearButton = ({ text, ...touch }: { text: string; disabled: boolean; onPress: () => void }) => (
  <Touchable label={`Năm ${text.toLowerCase()}`} {...touch} style={styles.turn}>
    <Text face="medium" size={FontSizes.medium} color={touch.disabled ? Colors.grayText : Colors.blue}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, paddingTop: 8 },
  turn: { minWidth: 72, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  foot: { paddingHorizontal: pageInset, paddingBottom: 6 },
});
