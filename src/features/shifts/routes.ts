import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ShiftFilterParams } from './shared/ShiftStatusFilter';
import type { HistoryDetailParams } from './detail/HistoryDetail';
import type { WorkingHistoryParams } from './month/WorkingHistoryScreen';

export interface ShiftRoutes {
  /** A notification that leads here brings its ids along; nothing reads them. */
  WorkingShiftTab: object | undefined;
  HistoryDetail: HistoryDetailParams;
  WorkingShiftCalendar: undefined;
  FilterCheckinWorkingShiftScreen: ShiftFilterParams;
  WorkingHistoryScreen: WorkingHistoryParams | undefined;
  WorkingScheduleScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ShiftRoutes {}
}

export const shiftRoutes: RouteTable<ShiftRoutes> = {
  WorkingShiftTab: async () => (await import('./timeKeeping/WorkingShiftTab')).WorkingShiftTab,
  HistoryDetail: async () => (await import('./detail/HistoryDetail')).HistoryDetail,
  WorkingShiftCalendar: async () => (await import('./calendar/WorkingShiftCalendar')).WorkingShiftCalendar,
  FilterCheckinWorkingShiftScreen: async () =>
    (await import('./calendar/FilterCheckinWorkingShiftScreen')).FilterCheckinWorkingShiftScreen,
  WorkingHistoryScreen: async () => (await import('./month/WorkingHistoryScreen')).WorkingHistoryScreen,
  WorkingScheduleScreen: async () => (await import('./month/WorkingScheduleScreen')).WorkingScheduleScreen,
};
