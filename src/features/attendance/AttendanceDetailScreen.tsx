import { useRoute } from '@/navigation/useRoute';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { dateText } from '@/components/utils/dateText';

import { AttendanceDetailCard } from './AttendanceDetailCard';
import { DetailAttendanceApi } from './attendanceCalls';

export interface AttendanceDetailParams {
  uid: string;
}

/** One attendance with its starts and ends. It is a list of one, which can be renewed like any other. */
export function AttendanceDetailScreen() {
  const { uid } = useRoute<'HISTORY_DETAIL_DATA_SCREEN'>().params;
  const attendance = usePagedList({
    variables: { uid },
    loadPage: async (asked) => [await DetailAttendanceApi(asked.uid)],
    keyOf: (record) => record.uid,
  });
  const [record] = attendance.rows;
  return (
    <ScreenFrame title={dateText(record?.working_date, 'DD-MM-YYYY')}>
      <PagedList source={attendance} renderItem={(item) => <AttendanceDetailCard item={item} />} />
    </ScreenFrame>
  );
}
