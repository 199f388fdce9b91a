/*
 * Shows the planned shifts page by page, as plain rows that lead nowhere. WorkingShiftsApi loads
 * the pages, hoursText joins the start and end of a shift, and news of the current shift renews
 * the list.
 */
import { RowList } from '@/components/lists/RowList';
import { usePagedList } from '@/components/lists/usePagedList';
import { useNews } from '@/data/once/newsOf';
import { ComingWorkingShiftItem } from '@/features/shifts/shared/ComingWorkingShiftItem';
import { currentShiftNews } from '@/features/shifts/shared/shiftNews';
import { hoursText } from '@/features/shifts/shared/shiftTexts';

import { WorkingShiftsApi } from './attendanceCalls';

/** The employee's shifts as the HR service plans them. */
export function WorkingShiftListTab() {
  // No keyOf is given, unlike in the history tab: a WorkingShiftRecord has no uid, and its id may
  // be absent.
  const shifts = usePagedList({ loadPage: WorkingShiftsApi });
  useNews(currentShiftNews, shifts.renew);
  return (
    <RowList
      source={shifts}
      contentContainerStyle={{ paddingVertical: 6 }}
      emptyIcon="timetable"
      emptyText="Bạn chưa có ca làm việc"
      renderItem={(shift) => (
        <ComingWorkingShiftItem
          date={shift.working_date}
          hours={hoursText(shift.shift_start_time, shift.shift_end_time)}
          title={shift.shift_name}
          place={shift.store_name}
        />
      )}
    />
  );
}
