/*
 * Gives the shift feature's route names their parameters and their screens. Each loader imports
 * its module only when it is called, so a screen's code is not evaluated before then. The
 * interface types the table and also feeds the app-wide route parameters.
 */
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ShiftFilterParams } from './shared/ShiftStatusFilter';
import type { ShiftDayParams } from './detail/ShiftDayScreen';
import type { WorkingHistoryParams } from './month/WorkingHistoryScreen';

export interface ShiftRoutes {
  /** A notification that leads here brings its ids along; nothing reads them. */
  WorkingShiftTab: object | undefined;
  HistoryDetail: ShiftDayParams;
  WorkingShiftCalendar: undefined;
  FilterCheckinWorkingShiftScreen: ShiftFilterParams;
  /**
   * May be opened with or without parameters, so the screen has to cope with undefined.
   */
  WorkingHistoryScreen: WorkingHistoryParams | undefined;
  WorkingScheduleScreen: undefined;
}

/**
 * Declaration merging: the empty body is enough, because the app-wide interface inherits the names
 * and parameters above.
 */
declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ShiftRoutes {}
}

export const shiftRoutes: RouteTable<ShiftRoutes> = {
  WorkingShiftTab: async () => (await import('./timeKeeping/TimeKeepingScreen')).TimeKeepingScreen,
  HistoryDetail: async () => (await import('./detail/ShiftDayScreen')).ShiftDayScreen,
  WorkingShiftCalendar: async () => (await import('./calendar/ShiftCalendarScreen')).ShiftCalendarScreen,
  FilterCheckinWorkingShiftScreen: async () =>
    (await import('./calendar/ShiftFilterScreen')).ShiftFilterScreen,

  // Nothing opens these.
  WorkingHistoryScreen: async () => (await import('./month/WorkingHistoryScreen')).WorkingHistoryScreen,
  WorkingScheduleScreen: async () => (await import('./month/WorkingScheduleScreen')).WorkingScheduleScreen,
};
