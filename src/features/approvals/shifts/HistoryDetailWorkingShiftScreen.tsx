/*
 * Lists the staff's shifts of one day under the calendar's filter, each with the means to approve
 * it. The date in the params is turned into two bounds around the day, and the filter into the
 * same variables as in the calendar. When the rows have loaded, their number is compared with the
 * calendar's count, and a difference is told as news to whoever shows shifts.
 */
import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { HistoryDetailWorkingShiftScreenQuery } from '@/__generated__/HistoryDetailWorkingShiftScreenQuery.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { useOnChange } from '@/components/utils/useOnChange';
import { dayText } from '@/features/shifts/shared/daysOfMonth';
import { ShiftCards } from '@/features/shifts/shared/ShiftCards';
import { shiftNews } from '@/features/shifts/shared/shiftNews';
import { useRoute } from '@/navigation/useRoute';

import { variablesOf, type ShiftCalendarFilter } from '../ShiftCalendarFilter';
import { approval } from './approval';

/**
 * Both bounds exclude their own day, so they have to be the days before and after the one wanted.
 */
const query = graphql`
  query HistoryDetailWorkingShiftScreenQuery(
    $limit: Int
    $page: Int
    $status: StoreUserWorkingShiftStatusEnum
    $employee_id: Int
    $store_id: Int
    $working_date_greater_than: String
    $working_date_less_than: String
    $requesting: Int
  ) {
    manageStoreUserWorkingShift(
      limit: $limit
      page: $page
      status: $status
      employee_id: $employee_id
      store_id: $store_id
      working_date_greater_than: $working_date_greater_than
      working_date_less_than: $working_date_less_than
      requesting: $requesting
    ) {
      ...WorkedShift @relay(mask: false)
      storeUserWorkingConfirmation {
        description
      }
    }
  }
`;

export interface StaffDayParams {
  /** As a calendar tells of it: "2026-03-01" and 1. */
  date: { dateString: string; day?: number };
  /** The calendar's filter, which narrows the day too. */
  filterData?: ShiftCalendarFilter | null;
  /** How many shifts the calendar shows on this day. */
  count?: number;
}

/** The staff's shifts of one day, to approve those that wait for it. */
export function HistoryDetailWorkingShiftScreen() {
  // filterData is null after the filter was cleared and absent when the screen is opened without a
  // calendar; both become {} below, which asks for waiting shifts.
  const { date, filterData, count } = useRoute<'HistoryDetailWorkingShiftScreen'>().params;
  const day = dayjs(date.dateString);
  // For "2026-03-03" the bounds are "2026-03-02" and "2026-03-04". Stepping with dayjs keeps this
  // right at the end of a month: "2026-03-01" starts from "2026-02-28".
  const shifts = useWholeQuery<HistoryDetailWorkingShiftScreenQuery>(query, {
    ...variablesOf(filterData ?? {}),
    working_date_greater_than: dayText(day.subtract(1, 'day')),
    working_date_less_than: dayText(day.add(1, 'day')),
  });
  // Another manager may have approved some since the calendar was loaded.
  useOnChange(shifts.isLoaded, () => {
    // Without a count there is nothing to compare. A count of 2 against 0 rows means the calendar
    // is out of date.
    if (count !== undefined && count !== shifts.rows.length) shiftNews.tell();
  });

  return (
    <ScreenFrame title={day.format('DD-MM-YYYY')}>
      <ShiftCards
        isOfStaff
        shifts={shifts}
        action={approval}
        wantedStatus={filterData?.statusSelected?.value}
      />
    </ScreenFrame>
  );
}
