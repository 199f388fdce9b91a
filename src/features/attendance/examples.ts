/*
 * Sample parameters for the attendance routes that take some; the filter's callback does nothing.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { AttendanceRoutes } from './routes';

export const attendanceExamples: RouteExamples<AttendanceRoutes> = {
  HISTORY_DETAIL_DATA_SCREEN: { uid: 'attendance-3100' },
  FILTER_CHECKIN_WORKING_SHIFT_SCREEN: { onFilter: () => {} },
};
