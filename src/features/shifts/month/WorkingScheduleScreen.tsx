import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { graphql } from 'relay-runtime';

import type { WorkingShiftQuery } from '@/__generated__/WorkingShiftQuery.graphql';
import { Card } from '@/components/Card';
import type { DayMark } from '@/components/dates/DayCell';
import { MonthCalendar } from '@/components/dates/MonthCalendar';
import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { convertStatusToColor } from '@/config/shiftStatus';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useToday } from '@/platform/useToday';

import { dayText } from '../shared/daysOfMonth';
import { useAnyShiftNews } from '../shared/shiftNews';
import { ShiftCells } from './ShiftCells';

const query = graphql`
  query WorkingShiftQuery($working_date_greater_than: String, $working_date_less_than: String) {
    storeUserWorkingShift(
      working_date_greater_than: $working_date_greater_than
      working_date_less_than: $working_date_less_than
    ) {
      ...ShiftRow @relay(mask: false)
    }
  }
`;

/** The employee's shifts from today to the end of next month, from the chosen day on. */
export function WorkingScheduleScreen() {
  const today = dayjs(useToday());
  const lastDay = today.add(1, 'month').endOf('month');
  const plan = useGraphQuery<WorkingShiftQuery>(query, {
    working_date_greater_than: dayText(today.subtract(1, 'day')),
    working_date_less_than: dayText(lastDay.add(1, 'day')),
  });
  useAnyShiftNews(plan.reload);
  const [turnedTo, setMonth] = useState(today);
  const month = turnedTo.isBefore(today, 'month') ? today : turnedTo;
  const [picked, setDay] = useState(today);

  const shifts = plan.data?.storeUserWorkingShift ?? [];
  const chosen = dayText(picked.isBefore(today) ? today : picked);
  const marks: Record<string, DayMark> = {};
  for (const { working_date, db_status, storeWorkingShift } of shifts)
    marks[working_date ?? ''] = { dots: [convertStatusToColor(db_status)], label: storeWorkingShift?.name };

  const isFree = plan.data && !shifts.some(({ working_date }) => working_date === chosen);
  const coming = shifts.filter(({ working_date }) => (working_date ?? '') >= chosen);

  return (
    <BarFrame title="Lịch làm việc">
      <PagedList
        source={listOfQuery(plan, coming)}
        header={
          <>
            <Card style={styles.calendar}>
              <MonthCalendar
                month={month}
                onMonthChange={setMonth}
                minDate={today}
                maxDate={lastDay}
                onDayPress={setDay}
                chosen={dayjs(chosen)}
                marks={marks}
              />
            </Card>
            {isFree && coming.length > 0 ? <Text style={styles.free}>Không có ca làm việc</Text> : null}
          </>
        }
        headingOf={({ working_date }) => dateText(working_date, 'ddd, DD/MM/YYYY')}
        emptyText="Không có ca làm việc"
        renderItem={(shift) => (
          <Card style={styles.shift}>
            <ShiftCells shift={shift} />
          </Card>
        )}
      />
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  calendar: { marginTop: 12, marginHorizontal: pageInset, padding: 8 },
  free: { padding: 16, textAlign: 'center', color: Colors.warm_grey },
  shift: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, borderRadius: 10 },
});
