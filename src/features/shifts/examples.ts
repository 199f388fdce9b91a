import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { ShiftRoutes } from './routes';

export const shiftExamples: RouteExamples<ShiftRoutes> = {
  HistoryDetail: { id: 3100 },
  FilterCheckinWorkingShiftScreen: { onFilter: () => {} },
};
