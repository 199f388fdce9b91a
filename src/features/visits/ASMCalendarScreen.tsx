import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CalendarCard } from '@/components/dates/CalendarCard';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useRoute } from '@/navigation/useRoute';
import { useToday } from '@/platform/useToday';

import { YearChooser } from './YearChooser';

export interface ASMCalendarParams {
  /** The day that is marked as chosen; today without one. */
  dateSelect?: Dayjs;
  /** Gets the chosen day, once the calendar has gone back. */
  onSelectDateFromCalendar: (choice: { dateSelect?: Dayjs }) => void;
}

/** Asks for a day up to today. */
export function ASMCalendarScreen() {
  const { params, goBack } = useRoute<'ASMCalendarScreen'>();
  const today = useToday();
  const chosen = params.dateSelect ?? dayjs(today);
  const [month, setMonth] = useState(chosen);
  const [isChoosingYear, setIsChoosingYear] = useState(false);

  function pick(day: Dayjs) {
    goBack();
    params.onSelectDateFromCalendar({ dateSelect: day });
  }

  function turnToYear(year: number) {
    const wanted = month.startOf('month').year(year);
    // All days of a later month would be out of reach.
    setMonth(wanted.isAfter(today) ? dayjs(today) : wanted);
    setIsChoosingYear(false);
  }

  return (
    <BarFrame
      title="Lịch sử của bạn"
      rightView={
        <Touchable
          label={`Chọn năm, ${month.year()}`}
          onPress={() => setIsChoosingYear(true)}
          style={styles.year}
        >
          <Text face="demiBold" size={FontSizes.h18} color={Colors.white}>
            {month.year()}
          </Text>
        </Touchable>
      }
    >
      <ScrollBody>
        <CalendarCard
          month={month}
          onMonthChange={setMonth}
          titleFormat="MM"
          chosen={chosen}
          marks={{ [today]: { textColor: Colors.blue } }}
          onDayPress={pick}
          onTodayPress={pick}
        />
      </ScrollBody>
      {isChoosingYear ? (
        <YearChooser
          year={month.year()}
          onPressCancel={() => setIsChoosingYear(false)}
          onPressSelect={turnToYear}
        />
      ) : null}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  year: {
    minWidth: 48,
    minHeight: 48,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
