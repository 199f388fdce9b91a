import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { TicketRoutes } from './routes';

export const ticketExamples: RouteExamples<TicketRoutes> = {
  RequestDetail: { db_id: 1 },
  WHRequestDetail: { db_id: 46 },
  HotlineRequestDetail: { db_id: 91 },
  ReportOOSRequestDetail: { db_id: 136 },
  CSRequestDetail: { db_id: 91 },
};
