/*
 * Names the attendance screens, the parameters that each takes, and how its component is loaded. A
 * screen's module is imported when its loader is called, not when this table is read.
 */
import type { RouteTable } from '@/navigation/ScreenLoader';
import type { ShiftFilterParams } from '@/features/shifts/shared/ShiftStatusFilter';

import type { AttendanceDetailParams } from './AttendanceDetailScreen';

export interface AttendanceRoutes {
  WORKING_SHIFT_CHECK_IN_SCREEN: undefined;
  HISTORY_DETAIL_DATA_SCREEN: AttendanceDetailParams;
  WORKING_SHIFT_CALENDAR_SCREEN: undefined;
  FILTER_CHECKIN_WORKING_SHIFT_SCREEN: ShiftFilterParams;
}

/**
 * Merges these routes into the app's shared RouteParams, so that their names and parameters are
 * type-checked wherever RouteParams is used.
 */
declare module '@/store/nav/RouteParams' {
  interface RouteParams extends AttendanceRoutes {}
}

export const attendanceRoutes: RouteTable<AttendanceRoutes> = {
  // Nothing opens these.
  WORKING_SHIFT_CHECK_IN_SCREEN: async () => (await import('./AttendanceScreen')).AttendanceScreen,
  HISTORY_DETAIL_DATA_SCREEN: async () => (await import('./AttendanceDetailScreen')).AttendanceDetailScreen,
  WORKING_SHIFT_CALENDAR_SCREEN: async () =>
    (await import('./AttendanceCalendarScreen')).AttendanceCalendarScreen,
  FILTER_CHECKIN_WORKING_SHIFT_SCREEN: async () =>
    (await import('./AttendanceFilterScreen')).AttendanceFilterScreen,
};
