import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { TicketRoutes } from './routes';

/** A request as its detail hands it on. */
const step = (db_id: number) => ({ request: { db_id } });

/** Nothing opens these filters yet. */
const filter = { callBack: () => {} };
const picker = { onSelected: () => {} };

export const ticketExamples: RouteExamples<TicketRoutes> = {
  RequestDetail: { db_id: 1 },
  WHRequestDetail: { db_id: 46 },
  HotlineRequestDetail: { db_id: 91 },
  ReportOOSRequestDetail: { db_id: 136 },
  CSRequestDetail: { db_id: 91 },
  RequestInform: step(1),
  WHRequestInform: step(46),
  HotlineRequestInform: step(91),
  ReportOOSRequestInform: step(136),
  CSRequestInform: step(91),
  RequestComplete: step(1),
  WHRequestComplete: step(46),
  HotlineRequestComplete: step(91),
  ReportOOSRequestComplete: step(136),
  CSRequestComplete: step(91),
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
