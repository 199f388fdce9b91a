import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { IconButton } from '../buttons/IconButton';
import { Card } from '../Card';
import { Title } from '../Title';
import { Touchable } from '../Touchable';
import { MonthSheet } from './MonthSheet';

interface MonthFieldProps {
  value: Dayjs;
  onChange: (month: Dayjs) => void;
  /** The last month that can be chosen. */
  maxMonth?: Dayjs;
}

/** The month that a screen shows: turned one by one, or chosen. */
export function MonthField({ value, onChange, maxMonth }: MonthFieldProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const isLast = maxMonth !== undefined && !value.isBefore(maxMonth, 'month');
  return (
    <Card style={styles.field}>
      <IconButton
        icon="arrow-left"
        label="Tháng trước"
        color={Colors.blue}
        onPress={() => onChange(value.subtract(1, 'month'))}
      />
      <Touchable style={styles.month} onPress={() => setIsChoosing(true)}>
        <Title>Tháng {value.format('MM/YYYY')}</Title>
      </Touchable>
      <IconButton
        icon="arrow-right"
        label="Tháng sau"
        color={isLast ? Colors.grayText : Colors.blue}
        disabled={isLast}
        onPress={() => onChange(value.add(1, 'month'))}
      />
      {isChoosing && (
        <MonthSheet
          value={value}
          maxMonth={maxMonth}
          onPick={onChange}
          onClose={() => setIsChoosing(false)}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 0,
  },
  month: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
