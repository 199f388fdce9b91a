import type { RouteExamples, RouteUsers } from '@/navigation/ScreenLoader';

import type { VisitRoutes } from './routes';

export const visitExamples: RouteExamples<VisitRoutes> = {
  ASMCalendarScreen: { onSelectDateFromCalendar: () => {} },
  RejectRegionalPharmacistScreen: {
    data: { db_id: 1 },
    search: { store_id: 101 },
    returnFromRejectRegionalPharmacistScreen: () => {},
  },
};

export const usedBy: RouteUsers<VisitRoutes> = {
  ListConfirmRegionalPharmacistScreen: 'storeManager',
  RejectRegionalPharmacistScreen: 'storeManager',
};
