import type { RouteTable } from '@/app/ScreenLoader';
import type { ShiftFilterParams } from '@/features/shifts/calendar/ShiftStatusFilter';

import type { HistoryDetailDataParams } from './HistoryDetailDataScreen';

export interface AttendanceRoutes {
  WORKING_SHIFT_CHECK_IN_SCREEN: undefined;
  HISTORY_DETAIL_DATA_SCREEN: HistoryDetailDataParams;
  WORKING_SHIFT_CALENDAR_SCREEN: undefined;
  FILTER_CHECKIN_WORKING_SHIFT_SCREEN: ShiftFilterParams;
}

export const attendanceRoutes: RouteTable<AttendanceRoutes> = {
  WORKING_SHIFT_CHECK_IN_SCREEN: async () =>
    (await import('./WorkingShiftCheckInScreen')).WorkingShiftCheckInScreen,
  HISTORY_DETAIL_DATA_SCREEN: async () => (await import('./HistoryDetailDataScreen')).HistoryDetailDataScreen,
  WORKING_SHIFT_CALENDAR_SCREEN: async () =>
    (await import('./WorkingShiftCalendarScreen')).WorkingShiftCalendarScreen,
  FILTER_CHECKIN_WORKING_SHIFT_SCREEN: async () =>
    (await import('./FilterCheckinWorkingShiftScreen')).FilterCheckinWorkingShiftScreen,
};
