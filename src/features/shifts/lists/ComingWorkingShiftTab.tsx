import { graphql } from 'relay-runtime';

import type { WorkingShiftNewQuery } from '@/__generated__/WorkingShiftNewQuery.graphql';
import { RowList } from '@/components/lists/RowList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { storePlace } from '@/components/stores/StoreListItem';
import { useToday } from '@/platform/useToday';

import { hoursText } from '../shared/shiftTexts';
import { ComingWorkingShiftItem } from '../shared/ComingWorkingShiftItem';
import { useShiftNews } from '../shared/shiftNews';
import { isStillToCome } from './shiftMoments';

const query = graphql`
  query WorkingShiftNewQuery(
    $page: Int
    $limit: Int
    $working_date_greater_than_equal: String
    $working_date_less_than_equal: String
  ) {
    storeUserWorkingShift(
      working_date_greater_than_equal: $working_date_greater_than_equal
      working_date_less_than_equal: $working_date_less_than_equal
      limit: $limit
      page: $page
    ) {
      ...ShiftRow @relay(mask: false)
    }
  }
`;

/** The shifts that are still to be worked, from today's on. */
export function ComingWorkingShiftTab() {
  const shifts = usePagedQuery<WorkingShiftNewQuery>(
    query,
    { working_date_greater_than_equal: useToday() },
    { isShown: isStillToCome },
  );
  useShiftNews(shifts);
  return (
    <RowList
      source={shifts}
      contentContainerStyle={{ paddingVertical: 6 }}
      emptyIcon="timetable"
      emptyText="Bạn chưa có ca làm việc"
      renderItem={({ working_date, store, storeWorkingShift: shift }) => (
        <ComingWorkingShiftItem
          date={working_date}
          hours={hoursText(shift?.start_time, shift?.end_time)}
          title={store?.code ?? 'Chưa rõ cửa hàng'}
          place={store && storePlace(store)}
        />
      )}
    />
  );
}
