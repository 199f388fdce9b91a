/*
 * Lists the employee's attendance records page by page and opens the detail of the one that is
 * pressed, by its uid. One paged source, filled through AttendancesApi, feeds the rows, and news
 * of the current shift renews that same source. A floating button beside the list leads to the
 * month calendar.
 */
import { Fab } from '@/components/buttons/Fab';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { useNews } from '@/data/once/newsOf';
import { HistoryWorkingShiftItem } from '@/features/shifts/shared/HistoryWorkingShiftItem';
import { currentShiftNews } from '@/features/shifts/shared/shiftNews';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { AttendancesApi } from './attendanceCalls';
import { plannedShiftOf } from './plannedShiftOf';

/** What the HR service holds of the employee's work, the latest first. */
export function AttendanceHistoryTab() {
  const dispatch = useAppDispatch();
  // Rows are told apart by uid, which AttendanceRecord requires, while id is optional there.
  const attendances = usePagedList({ loadPage: AttendancesApi, keyOf: ({ uid }) => uid });
  // Without this, the loaded rows would stay as they were before the news of the shift came.
  useNews(currentShiftNews, attendances.renew);
  return (
    <>
      <PagedList
        source={attendances}
        contentContainerStyle={{ paddingTop: 12 }}
        emptyIcon="timetable"
        emptyText="Bạn chưa có lịch sử làm việc"
        renderItem={(record) => (
          <HistoryWorkingShiftItem
            date={record.working_date}
            status={record.status}
            place={record.store_name}
            shift={plannedShiftOf(record)}
            workedSeconds={record.total_working_time}
            onPress={() =>
              dispatch(actions.navChangeScreen({ screenName: 'HISTORY_DETAIL_DATA_SCREEN', uid: record.uid }))
            }
          />
        )}
      />
      <Fab
        icon="calendar-text"
        label="Lịch làm việc theo tháng"
        onPress={() => dispatch(actions.navChangeScreen({ screenName: 'WORKING_SHIFT_CALENDAR_SCREEN' }))}
      />
    </>
  );
}
