import { graphql } from 'relay-runtime';

import type { HistoryWorkingShiftNewQuery } from '@/__generated__/HistoryWorkingShiftNewQuery.graphql';
import { Fab } from '@/components/buttons/Fab';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { HistoryWorkingShiftItem } from '../shared/HistoryWorkingShiftItem';
import { useShiftNews } from '../shared/shiftNews';
import { isPast } from './shiftMoments';

const query = graphql`
  query HistoryWorkingShiftNewQuery(
    $order_type: OrderTypeEnum
    $page: Int
    $limit: Int
    $working_date_greater_than_equal: String
    $working_date_less_than_equal: String
  ) {
    storeUserWorkingShift(
      order_type: $order_type
      working_date_greater_than_equal: $working_date_greater_than_equal
      working_date_less_than_equal: $working_date_less_than_equal
      limit: $limit
      page: $page
    ) {
      ...ShiftRow @relay(mask: false)
    }
  }
`;

/** The shifts that the employee has worked, or should have, the latest first. */
export function HistoryWorkingShiftTab() {
  const dispatch = useAppDispatch();
  const shifts = usePagedQuery<HistoryWorkingShiftNewQuery>(
    query,
    { working_date_less_than_equal: useToday() },
    { isShown: isPast },
  );
  useShiftNews(shifts);
  return (
    <>
      <PagedList
        source={shifts}
        contentContainerStyle={{ paddingTop: 12 }}
        emptyIcon="timetable"
        emptyText="Bạn chưa có lịch sử làm việc"
        renderItem={(shift) => (
          <HistoryWorkingShiftItem
            date={shift.working_date}
            status={shift.db_status}
            statusText={shift.status}
            place={shift.store?.code}
            shift={shift.storeWorkingShift}
            workedSeconds={shift.total_working_time}
            onPress={() =>
              dispatch(
                actions.navHistoryDetail({
                  id: shift.db_id,
                  working_date_less_than_equal: shift.working_date,
                  status: shift.status,
                }),
              )
            }
          />
        )}
      />
      {shifts.rows.length > 0 ? (
        <Fab
          icon="calendar-text"
          label="Lịch làm việc theo tháng"
          onPress={() => dispatch(actions.navWorkingShiftCalendar())}
        />
      ) : null}
    </>
  );
}
