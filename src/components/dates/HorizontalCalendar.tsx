import 'dayjs/locale/vi';

import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useToday } from '@/platform/useToday';

import { IconButton } from '../buttons/IconButton';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { spokenDay } from './spokenDay';

interface HorizontalCalendarProps {
  /** The chosen day. The strip follows to one that is chosen elsewhere. */
  currentDate: Dayjs;
  onSelectDate: (day: Dayjs) => void;
}

/** Seven days in a row to choose from; the arrows turn by a week and choose nothing. */
export function HorizontalCalendar({ currentDate, onSelectDate }: HorizontalCalendarProps) {
  const today = useToday();
  const [middle, setMiddle] = useState(currentDate);
  const [shown, setShown] = useState(currentDate);
  if (!shown.isSame(currentDate, 'day')) {
    setShown(currentDate);
    if (Math.abs(middle.startOf('day').diff(currentDate.startOf('day'), 'day')) > 3) setMiddle(currentDate);
  }
  const days = Array.from({ length: 7 }, (_, index) => middle.add(index - 3, 'day').locale('vi'));

  return (
    <View style={styles.strip}>
      <Text role="heading" face="medium" size={FontSizes.medium} color={Colors.dark} style={styles.title}>
        {titleOf(days)}
      </Text>
      <View style={styles.row}>
        <IconButton
          materialIcon="chevron-left"
          label="Tuần trước"
          size={24}
          color={Colors.dark}
          style={styles.arrow}
          onPress={() => setMiddle(middle.subtract(7, 'day'))}
        />
        {days.map((day) => {
          const isToday = day.format('YYYY-MM-DD') === today;
          const isChosen = day.isSame(currentDate, 'day');
          return (
            <Touchable
              key={day.format('YYYY-MM-DD')}
              label={spokenDay(day, today)}
              accessibilityState={{ selected: isChosen }}
              onPress={() => onSelectDate(day)}
              style={styles.day}
            >
              <Text color={Colors.warm_grey} maxFontSizeMultiplier={1.2}>
                {day.format('ddd').toUpperCase()}
              </Text>
              <View
                style={[styles.circle, isChosen && { backgroundColor: isToday ? Colors.blue : Colors.dark }]}
              >
                <Text
                  face={isChosen && isToday ? 'demiBold' : 'medium'}
                  size={FontSizes.h18}
                  color={isChosen ? Colors.whiteColor : isToday ? Colors.primaryKeyColor : Colors.dark}
                  maxFontSizeMultiplier={1.2}
                >
                  {day.format('DD')}
                </Text>
              </View>
            </Touchable>
          );
        })}
        <IconButton
          materialIcon="chevron-right"
          label="Tuần sau"
          size={24}
          color={Colors.dark}
          style={styles.arrow}
          onPress={() => setMiddle(middle.add(7, 'day'))}
        />
      </View>
    </View>
  );
}

/** "tháng 1 – tháng 2, 2026"; a week of two years names both. */
function titleOf(days: readonly Dayjs[]) {
  const written = (format: string) => [...new Set(days.map((day) => day.format(format)))].join(' – ');
  const isOneYear = days[0]?.year() === days.at(-1)?.year();
  return isOneYear ? `${written('MMMM')}, ${written('YYYY')}` : written('MMMM, YYYY');
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  title: { textAlign: 'center', textTransform: 'capitalize' },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  arrow: { minWidth: 36, paddingHorizontal: 0 },
  day: { flex: 1, minHeight: 64, alignItems: 'center', gap: 4 },
  circle: {
    width: '100%',
    maxWidth: 40,
    aspectRatio: 1,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
