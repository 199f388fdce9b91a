import { ComingWorkingShiftTab } from '../lists/ComingWorkingShiftTab';
import { HistoryWorkingShiftTab } from '../lists/HistoryWorkingShiftTab';
import { TimeKeepingFrame } from '../shared/TimeKeepingFrame';

export const TimeKeepingScreen = () => (
  <TimeKeepingFrame
    title="Chấm công "
    tabs={[
      { title: 'Ca làm việc', content: <ComingWorkingShiftTab /> },
      { title: 'Lịch sử', content: <HistoryWorkingShiftTab /> },
    ]}
  />
);
