import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useRoom } from '@/platform/useRoom';
import { useToday } from '@/platform/useToday';

import type { IconButtonProps } from '../buttons/IconButton';
import { IconButton } from '../buttons/IconButton';
import { Spinner } from '../states/Spinner';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { Bounds } from './bounds';
import { isOutside } from './bounds';
import type { DayMark } from './DayCell';
import { DayCell } from './DayCell';
import { spokenDay } from './spokenDay';

export interface CalendarDay {
  date: Dayjs;
  isDisabled: boolean;
  mark?: DayMark;
}

/** Days and months beyond the bounds can't be pressed or opened. */
interface MonthCalendarProps extends Bounds {
  /** Any day of the month that is shown. */
  month: Dayjs;
  onMonthChange: (month: Dayjs) => void;
  /** Stands out whatever its mark. */
  chosen?: Dayjs;
  /** How days are drawn, by `YYYY-MM-DD`. */
  marks?: Record<string, DayMark>;
  onDayPress?: (day: Dayjs) => void;
  titleFormat?: string;
  /** Stands in a sheet: has arrows that turn a whole year, and keeps its height, so that none of them moves away. */
  isPicker?: boolean;
  isLoading?: boolean;
  /** Draws a day in a way of the screen's own. */
  renderDay?: (day: CalendarDay) => ReactNode;
}

const chosenMark: DayMark = { color: Colors.blue, textColor: Colors.white, selected: true };
const weekDays = ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7'];

const usualDay = (day: CalendarDay) => <DayCell {...day} />;

export function MonthCalendar({
  month,
  onMonthChange,
  chosen,
  marks = {},
  onDayPress,
  titleFormat = 'MM/YYYY',
  isPicker = false,
  isLoading = false,
  renderDay = usualDay,
  ...bounds
}: MonthCalendarProps) {
  const today = useToday();
  const { isNarrow, isLow } = useRoom();
  const turn = (label: string, materialIcon: IconButtonProps['materialIcon'], months: number) => {
    const target = month.add(months, 'month');
    const disabled = isOutside(target, bounds, 'month');
    return (
      <IconButton
        materialIcon={materialIcon}
        label={label}
        size={28}
        color={disabled ? Colors.grayText : Colors.charcoal_grey}
        disabled={disabled}
        style={styles.arrow}
        onPress={() => onMonthChange(target)}
      />
    );
  };

  const day = [styles.day, isPicker && isLow && styles.lowDay];
  return (
    <View>
      <View style={styles.head}>
        {isPicker && turn('Năm trước', 'chevron-double-left', -12)}
        {turn('Tháng trước', 'chevron-left', -1)}
        <View style={styles.title}>
          <Text
            role="heading"
            face="medium"
            // Four arrows beside it leave it little room.
            size={isNarrow && isPicker ? FontSizes.h18 : FontSizes.larg}
            maxFontSizeMultiplier={1.3}
          >
            {month.locale('vi').format(titleFormat)}
          </Text>
          {isLoading && <Spinner />}
        </View>
        {turn('Tháng sau', 'chevron-right', 1)}
        {isPicker && turn('Năm sau', 'chevron-double-right', 12)}
      </View>
      <View style={[styles.week, styles.names]}>
        {weekDays.map((name) => (
          <Text key={name} size={FontSizes.small} maxFontSizeMultiplier={1.3} style={styles.name}>
            {name}
          </Text>
        ))}
      </View>
      {weeksOf(month, isPicker ? 6 : undefined).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((date, weekDay) => {
            if (!date) return <View key={weekDay} style={day} />;
            const isDisabled = isOutside(date, bounds, 'day');
            const given = marks[keyOf(date)];
            const mark = chosen?.isSame(date, 'day') ? { ...given, ...chosenMark } : given;
            return (
              <Touchable
                key={weekDay}
                label={[spokenDay(date, today), mark?.label].filter(Boolean).join(': ')}
                accessibilityState={{ selected: mark?.selected, disabled: isDisabled }}
                disabled={isDisabled || !onDayPress}
                onPress={() => onDayPress?.(date)}
                style={day}
              >
                {renderDay({ date, isDisabled, mark })}
              </Touchable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const keyOf = (day: Dayjs) => day.format('YYYY-MM-DD');

/** Weeks from Sunday to Saturday, as many as the month has unless told otherwise. Days of other months are left out. */
function weeksOf(month: Dayjs, length?: number): (Dayjs | null)[][] {
  const first = dayjs(month).startOf('month');
  const weekCount = Math.ceil((first.day() + month.daysInMonth()) / 7);
  return Array.from({ length: length ?? weekCount }, (_, week) =>
    Array.from({ length: 7 }, (__, weekDay) => {
      const day = first.add(week * 7 + weekDay - first.day(), 'day');
      return day.isSame(month, 'month') ? day : null;
    }),
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  arrow: { paddingHorizontal: 0 },
  title: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  week: { flexDirection: 'row' },
  names: { marginBottom: 4, paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: Colors.greyBorder },
  name: { flex: 1, textAlign: 'center' },
  day: { flex: 1, minHeight: 48, alignItems: 'center' },
  // So that six weeks fit above the sheet's buttons.
  lowDay: { minHeight: 40 },
});
