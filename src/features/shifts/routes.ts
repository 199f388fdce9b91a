import type { RouteTable } from '@/app/ScreenLoader';

import type { HistoryDetailParams } from './detail/HistoryDetail';

export interface ShiftRoutes {
  /** A notification that leads here brings its ids along; nothing reads them. */
  WorkingShiftTab: object | undefined;
  HistoryDetail: HistoryDetailParams;
}

export const shiftRoutes: RouteTable<ShiftRoutes> = {
  WorkingShiftTab: async () => (await import('./timeKeeping/WorkingShiftTab')).WorkingShiftTab,
  HistoryDetail: async () => (await import('./detail/HistoryDetail')).HistoryDetail,
};
