/*
 * Shows a month of the staff's shifts as marked days and leads from a day to its shifts. Month and
 * filter are the screen's own state; the query's variables are made from them, and the loaded rows
 * become marks through staffMarksOf. The filter screen hands its choice back through a callback,
 * and a pressed day gets the same filter along with the number of shifts counted here. Rows are
 * also renewed while the variables stay as they are: on news of a shift, on return and when a
 * filter is applied.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { WorkingShiftCalendarManagerScreenQuery } from '@/__generated__/WorkingShiftCalendarManagerScreenQuery.graphql';
import { filterState } from '@/components/buttons/filterState';
import { IconButton } from '@/components/buttons/IconButton';
import { useFilterNews } from '@/components/filters/filterNews';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { CalendarCard } from '@/components/dates/CalendarCard';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { Colors } from '@/config/theme/Colors';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useNews } from '@/data/once/newsOf';
import { GUIDE_MANAGER_WORK_TIME } from '@/features/help/shared/guides/GUIDE_MANAGER_WORK_TIME';
import { dayText, daysOfMonth } from '@/features/shifts/shared/daysOfMonth';
import { shiftNews } from '@/features/shifts/shared/shiftNews';
import { useReturn } from '@/navigation/useReturn';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { variablesOf, type ShiftCalendarFilter } from '../ShiftCalendarFilter';
import { ShiftLegend } from './ShiftLegend';
import { staffMarksOf } from './staffMarksOf';

/**
 * Both date bounds include their day, unlike those of the day's screen. The screen gives no limit
 * or page itself: useWholeQuery goes through the pages, so shifts.rows can hold a whole month.
 */
const query = graphql`
  query WorkingShiftCalendarManagerScreenQuery(
    $limit: Int
    $page: Int
    $working_date_greater_than_equal: String
    $working_date_less_than_equal: String
    $status: StoreUserWorkingShiftStatusEnum
    $employee_id: Int
    $store_id: Int
    $requesting: Int
  ) {
    manageStoreUserWorkingShift(
      limit: $limit
      page: $page
      working_date_greater_than_equal: $working_date_greater_than_equal
      working_date_less_than_equal: $working_date_less_than_equal
      status: $status
      employee_id: $employee_id
      store_id: $store_id
      requesting: $requesting
      order_type: asc
    ) {
      ...ShiftRow @relay(mask: false)
      storeWorkingShift {
        db_id
        type
      }
      user {
        db_id
        name
        employee_id
      }
    }
  }
`;

/** Which days hold shifts of the manager's staff, and what became of them. */
export function WorkingShiftCalendarManagerScreen() {
  const dispatch = useAppDispatch();
  const [month, setMonth] = useState(() => dayjs());
  // Null means cleared, which is not the same as the start value: { request: 1 } keeps to the
  // month shown, null asks for waiting shifts of any date. For the filter button, request 1 counts
  // as no filter and request 0 as one.
  const [filterData, setFilterData] = useState<ShiftCalendarFilter | null>({ request: 1 });
  // These bounds follow the month shown, so turning the page under a filter changes the variables.
  const [first, last] = daysOfMonth(month);
  const today = useToday();
  /** At first, the calendar has all that waits for a confirmation. */
  const isNarrowed = filterData !== null && isFilterSet({ ...filterData, request: filterData.request === 0 });
  const shifts = useWholeQuery<WorkingShiftCalendarManagerScreenQuery>(
    query,
    // Without a filter, all that waits for a confirmation is asked for, whenever it was.
    filterData
      ? {
          ...variablesOf(filterData),
          working_date_greater_than_equal: first,
          working_date_less_than_equal: last,
        }
      : { requesting: 1 },
  );
  // An approved shift may not belong here any more.
  useNews(shiftNews, shifts.renew);
  // Colleagues may have approved shifts while the manager was away from this screen or the app.
  useReturn(shifts.renew);
  // Applying an unchanged filter leaves the variables equal, so without this the old rows would
  // stay.
  useFilterNews(shifts.renew);

  // Without a filter the variables are { requesting: 1 } for March as for April, so turning the
  // page would load nothing by itself; hence the explicit refresh. The comparison covers month and
  // year, and a target within the month already shown asks for nothing.
  function turnTo(target: Dayjs) {
    setMonth(target);
    if (!filterData && !target.isSame(month, 'month')) shifts.refresh();
  }

  // The filter screen starts from the present filter and calls setFilterData with the new one, or
  // with null when all is cleared.
  const openFilter = () =>
    dispatch(actions.navFilterWorkingShiftCalendarScreen({ filterData, onFilter: setFilterData }));

  // The count is taken from the rows behind the marks. The day's screen compares it with what it
  // loads itself and tells the news if they differ, which renews this calendar.
  const openDay = (day: Dayjs) =>
    dispatch(
      actions.navHistoryDetailWorkingShiftScreen({
        date: { dateString: dayText(day), day: day.date() },
        filterData,
        count: shifts.rows.filter(({ working_date }) => working_date === dayText(day)).length,
      }),
    );

  // A failed load puts a retry row above the calendar and leaves the calendar in place, so the
  // month can still be turned. An error that was already shown elsewhere gets no row.
  return (
    <BarFrame
      title="Lịch sử làm việc"
      guide={GUIDE_MANAGER_WORK_TIME}
      rightView={
        <IconButton
          materialIcon={isNarrowed ? 'filter' : 'filter-variant'}
          label="Bộ lọc"
          state={filterState(isNarrowed)}
          size={30}
          color={Colors.white}
          onPress={openFilter}
        />
      }
    >
      <ShiftLegend />
      <ScrollBody contentContainerStyle={{ paddingVertical: 0 }}>
        {shifts.failure && !isAlreadyShown(shifts.failure.error) ? (
          <LoadFailedRow onRetry={shifts.retry} />
        ) : null}
        <CalendarCard
          month={month}
          onMonthChange={turnTo}
          titleFormat="MM, YYYY"
          marks={staffMarksOf(shifts.rows, today)}
          isLoading={shifts.loading !== null}
          onDayPress={openDay}
        />
      </ScrollBody>
    </BarFrame>
  );
}
