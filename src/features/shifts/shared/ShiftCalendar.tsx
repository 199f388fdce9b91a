/*
 * Shows shifts on a month calendar and their totals for a span of days, optionally narrowed to one
 * status. The chosen month and the filter are the only state; the span is derived from them and
 * today, and becomes the variables of the query. The filter screen is opened through a callback
 * and hands its choice back to `onFilter`. Choosing a month or a filter thus leads to new
 * variables, while `reload` asks again with the same ones.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { graphql } from 'relay-runtime';

import type { WorkingShiftCalendarQuery } from '@/__generated__/WorkingShiftCalendarQuery.graphql';
import { IconButton } from '@/components/buttons/IconButton';
import { CalendarCard } from '@/components/dates/CalendarCard';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useReturn } from '@/navigation/useReturn';
import { useToday } from '@/platform/useToday';

import { dayText, daysOfMonth } from './daysOfMonth';
import { marksOf } from '../calendar/marksOf';
import { MonthTotals } from '../calendar/MonthTotals';
import { useAnyShiftNews } from './shiftNews';
import type { ShiftFilter, ShiftFilterParams } from './ShiftStatusFilter';

/**
 * Both fields take the same span and status, so that the totals count the same days that the
 * calendar marks. A variable added to one belongs in the other too.
 */
const query = graphql`
  query WorkingShiftCalendarQuery(
    $working_date_greater_than_equal: String
    $working_date_less_than_equal: String
    $status: StoreUserWorkingShiftStatusEnum
  ) {
    storeUserWorkingShift(
      working_date_greater_than_equal: $working_date_greater_than_equal
      working_date_less_than_equal: $working_date_less_than_equal
      status: $status
    ) {
      working_date
      db_id
      status
      db_status
      storeWorkingShift {
        db_id
        type
      }
    }
    countStoreUserWorkingShift(
      working_date_greater_than_equal: $working_date_greater_than_equal
      working_date_less_than_equal: $working_date_less_than_equal
      status: $status
    ) {
      total_work_day_value
      total_day_off
      total_absent_shift
      total_partially_complete_shift
    }
  }
`;

interface Props {
  title: string;
  /** Opens the status filter with these parameters. */
  openFilter: (params: ShiftFilterParams) => void;
  /**
   * Gets the day as text, with the filter in force, so that the next screen can keep to it.
   * Without this callback the calendar gets no press handler either.
   */
  onDayPress?: (day: string, filter: ShiftFilter | null) => void;
}

/**
 * Runs from the first day of last month up to today. On 31 March 2024, going back a month gives 29
 * February, whose month starts on 1 February; in January it reaches back to 1 December of the year
 * before.
 */
const latestDays = (today: string): [string, string] => [
  dayText(dayjs(today).subtract(1, 'month').startOf('month')),
  today,
];

/** The employee's shifts on a month calendar, under the totals of the days that were asked for. */
export function ShiftCalendar({ title, openFilter, onDayPress }: Props) {
  const today = useToday();
  /** Until then, it is the whole of last month and this one up to today. */
  const [chosenMonth, setMonth] = useState<Dayjs | null>(null);
  // Until a month is chosen, the calendar shows the current one, although the data covers last
  // month as well.
  const month = chosenMonth ?? dayjs(today);
  // A chosen month is asked for whole, even beyond today. On 5 March 2024 the span is 1 February
  // to 5 March at first, and 1 to 31 March once March is chosen.
  const [first, last] = chosenMonth ? daysOfMonth(chosenMonth) : latestDays(today);
  const [filterData, setFilterData] = useState<ShiftFilter | null>(null);
  const status = filterData?.statusSelected;
  const { data, isLoading, error, reload } = useGraphQuery<WorkingShiftCalendarQuery>(
    query,
    {
      working_date_greater_than_equal: first,
      working_date_less_than_equal: last,
      status: status?.value ?? null,
    },
    { force: true },
  );
  useAnyShiftNews(reload);
  useReturn(reload);

  // Setting the month to the one on show ends the initial two-month span, so the totals then cover
  // just that month. Clearing the filter does the same: null drops the status, but nothing brings
  // the longer span back.
  function onFilter(filter: ShiftFilter | null) {
    setFilterData(filter);
    setMonth(month);
    // Who applies the same filter again wants to see how things stand now.
    reload();
  }

  // Passes the current filter along, so that the filter screen starts with the last choice.
  const filterButton = (
    <IconButton
      materialIcon="filter-variant"
      size={30}
      color={Colors.white}
      onPress={() => openFilter({ filterData, onFilter })}
    />
  );
  // An error that was already shown elsewhere gets no retry row. Until there is data, the marks
  // are made from an empty list, so the calendar is drawn from the start.
  return (
    <BarFrame title={title} rightView={filterButton}>
      <ScrollBody contentContainerStyle={styles.body}>
        <Text color={Colors.warm_grey} style={styles.days}>
          Từ {dayjs(first).format('DD/MM/YYYY')} đến {dayjs(last).format('DD/MM/YYYY')}
          {status?.label ? ` · ${status.label}` : null}
        </Text>
        <MonthTotals totals={data?.countStoreUserWorkingShift} />
        {error && !isAlreadyShown(error) ? <LoadFailedRow onRetry={reload} /> : null}
        <CalendarCard
          month={month}
          onMonthChange={setMonth}
          marks={marksOf(data?.storeUserWorkingShift ?? [], today)}
          isLoading={isLoading}
          onDayPress={onDayPress && ((day) => onDayPress(dayText(day), filterData))}
        />
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  body: { paddingVertical: 0 },
  days: { paddingTop: 12 },
});
