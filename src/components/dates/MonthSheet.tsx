import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import { IconButton } from '../buttons/IconButton';
import { BottomSheet } from '../sheets/BottomSheet';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { PickerProps } from './PickerProps';

interface MonthSheetProps extends PickerProps {
  maxMonth?: Dayjs;
}

/** Asks for a month; draw it while the question is open. */
export function MonthSheet({ title = 'Chọn tháng', value, onPick, onClose, maxMonth }: MonthSheetProps) {
  const chosen = value ?? dayjs();
  const [year, setYear] = useState(chosen.year());
  const isLastYear = maxMonth !== undefined && year >= maxMonth.year();
  return (
    <BottomSheet visible title={title} onClose={onClose}>
      <View style={styles.head}>
        <IconButton
          materialIcon="chevron-left"
          label="Năm trước"
          size={28}
          onPress={() => setYear(year - 1)}
        />
        <Text role="heading" face="medium" size={FontSizes.larg}>
          {year}
        </Text>
        <IconButton
          materialIcon="chevron-right"
          label="Năm sau"
          size={28}
          disabled={isLastYear}
          color={isLastYear ? Colors.grayText : undefined}
          onPress={() => setYear(year + 1)}
        />
      </View>
      <ScrollView contentContainerStyle={styles.months}>
        {Array.from({ length: 12 }, (_, index) => {
          const month = chosen.startOf('month').year(year).month(index);
          const isChosen = month.isSame(value, 'month');
          const isDisabled = maxMonth !== undefined && month.isAfter(maxMonth, 'month');
          return (
            <Touchable
              key={index}
              disabled={isDisabled}
              accessibilityState={{ selected: isChosen, disabled: isDisabled }}
              onPress={() => {
                onClose();
                onPick(month);
              }}
              style={[styles.month, isChosen && styles.chosen]}
            >
              <Text
                size={FontSizes.medium}
                color={isDisabled ? Colors.grayText : isChosen ? Colors.white : Colors.dark}
              >
                Tháng {index + 1}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, paddingTop: 8 },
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
