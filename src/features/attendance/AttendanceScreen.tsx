import { TimeKeepingFrame } from '@/features/shifts/shared/TimeKeepingFrame';

import { AttendanceHistoryTab } from './AttendanceHistoryTab';
import { WorkingShiftListTab } from './WorkingShiftListTab';

/** Time-keeping with the lists of the HR service, which takes no starts and ends: those go the usual way. */
export const AttendanceScreen = () => (
  <TimeKeepingFrame
    title="Chấm công 123"
    tabs={[
      { title: 'Ca làm việc', content: <WorkingShiftListTab /> },
      { title: 'Lịch sử', content: <AttendanceHistoryTab /> },
    ]}
  />
);
