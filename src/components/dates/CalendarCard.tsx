import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Line } from '../details/Line';
import { ElevatedView } from '../frame/ElevatedView';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { Touchable } from '../Touchable';
import { MonthCalendar } from './MonthCalendar';

type Props = Omit<ComponentProps<typeof MonthCalendar>, 'minDate' | 'maxDate'>;

/** A calendar of what has been: it ends today, and leads back there. */
export function CalendarCard({ onMonthChange, ...calendar }: Props) {
  const today = dayjs();
  return (
    <ElevatedView elevation={5} style={styles.card}>
      <MonthCalendar {...calendar} onMonthChange={onMonthChange} maxDate={today} />
      <Line />
      <Touchable onPress={() => onMonthChange(today)} style={styles.today}>
        <Text color={Colors.warm_grey}>Đến ngày hôm nay</Text>
      </Touchable>
    </ElevatedView>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 8,
    marginBottom: 16,
    padding: 8,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  today: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
