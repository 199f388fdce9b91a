import type { RouteTable } from '@/navigation/ScreenLoader';
import type { ShiftFilterParams } from '@/features/shifts/shared/ShiftStatusFilter';

import type { HistoryDetailDataParams } from './HistoryDetailDataScreen';

export interface AttendanceRoutes {
  WORKING_SHIFT_CHECK_IN_SCREEN: undefined;
  HISTORY_DETAIL_DATA_SCREEN: HistoryDetailDataParams;
  WORKING_SHIFT_CALENDAR_SCREEN: undefined;
  FILTER_CHECKIN_WORKING_SHIFT_SCREEN: ShiftFilterParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends AttendanceRoutes {}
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
