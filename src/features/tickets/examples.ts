import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { TicketRoutes } from './routes';

/** A request as its detail hands it on. */
const step = (db_id: number) => ({ request: { db_id } });

/** Nothing opens these filters. */
const filter = { callBack: () => {} };
const picker = { onSelected: () => {} };

export const ticketExamples: RouteExamples<TicketRoutes> = {
  RequestDetail: { db_id: 45 },
  WHRequestDetail: { db_id: 90 },
  HotlineRequestDetail: { db_id: 135 },
  ReportOOSRequestDetail: { db_id: 180 },
  CSRequestDetail: { db_id: 135 },
  RequestInform: step(45),
  WHRequestInform: step(90),
  HotlineRequestInform: step(135),
  ReportOOSRequestInform: step(180),
  CSRequestInform: step(135),
  RequestComplete: step(45),
  WHRequestComplete: step(90),
  HotlineRequestComplete: step(135),
  ReportOOSRequestComplete: step(180),
  CSRequestComplete: step(135),
  RequestFilterScreen: filter,
  WHFilterScreen: filter,
  HotlineFilterScreen: filter,
  ReportOOSFilterScreen: filter,
  CSFilterScreen: filter,
  RequestCategoryScreen: picker,
  CategoryWHScreen: picker,
  CategoryHotlineScreen: picker,
  CategoryReportOOSScreen: picker,
  CategoryCSScreen: picker,
  ContractorListScreen: picker,
  SUPPLIES_LIST_SCREEN: picker,
  ReportOOSProductScreen: { onAddProduct: () => {} },
};
