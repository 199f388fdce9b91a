/*
 * Loads one attendance by the uid in the route's params and shows it as a card. The title is the
 * working date, which isn't known until the answer is there, so the record is read with care for
 * its absence.
 */
import { RecordView } from '@/components/details/RecordView';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { dateText } from '@/components/utils/dateText';
import { useCallQuery } from '@/data/useCallQuery';
import { useRoute } from '@/navigation/useRoute';

import { AttendanceDetailCard } from './AttendanceDetailCard';
import { DetailAttendanceApi } from './attendanceCalls';

export interface AttendanceDetailParams {
  uid: string;
}

/** One attendance with its starts and ends. */
export function AttendanceDetailScreen() {
  const { uid } = useRoute<'HISTORY_DETAIL_DATA_SCREEN'>().params;
  // The call takes the uid from the variables handed to it.
  const attendance = useCallQuery((asked) => DetailAttendanceApi(asked.uid), { uid });
  return (
    <ScreenFrame title={dateText(attendance.data?.working_date, 'DD-MM-YYYY')}>
      <RecordView query={attendance} record={attendance.data}>
        {(record) => <AttendanceDetailCard item={record} />}
      </RecordView>
    </ScreenFrame>
  );
}
