import dayjs, { type Dayjs } from 'dayjs';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { useToday } from '@/platform/useToday';

import { Card } from '../Card';
import { Line } from '../details/Line';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { MonthCalendar } from './MonthCalendar';

interface Props extends Omit<ComponentProps<typeof MonthCalendar>, 'minDate' | 'maxDate'> {
  /** What "Đến ngày hôm nay" does, where it is more than to show this month. */
  onTodayPress?: (today: Dayjs) => void;
}

/** A calendar of what has been: it ends today, and leads back there. */
export function CalendarCard({ onMonthChange, onTodayPress = onMonthChange, ...calendar }: Props) {
  const today = dayjs(useToday());
  return (
    <Card style={styles.card}>
      <MonthCalendar {...calendar} onMonthChange={onMonthChange} maxDate={today} />
      <Line />
      <Touchable onPress={() => onTodayPress(today)} style={styles.today}>
        <Text color={Colors.warm_grey}>Đến ngày hôm nay</Text>
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 8, gap: 0 },
  today: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
