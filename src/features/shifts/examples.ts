import type { RouteExamples } from '@/app/ScreenLoader';

import type { ShiftRoutes } from './routes';

export const shiftExamples: RouteExamples<ShiftRoutes> = {
  HistoryDetail: { id: 3100 },
  FilterCheckinWorkingShiftScreen: { onFilter: () => {} },
};
