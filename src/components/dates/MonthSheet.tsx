import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { pageInset } from '@/config/theme/Shapes';

import { Button } from '../buttons/Button';
import { BottomSheet } from '../sheets/BottomSheet';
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

  function take(month: Dayjs | null) {
    onClose();
    if (month) onPick(month);
  }

  return (
    <BottomSheet visible title={title} onClose={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <YearMonths
          firstYear={firstYear ?? (value ?? dayjs()).year()}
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

const styles = StyleSheet.create({
  foot: { paddingHorizontal: pageInset, paddingBottom: 6 },
});
