import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { TicketRoutes } from './routes';

/** Nothing opens these filters yet. */
const filter = { callBack: () => {} };
const picker = { onSelected: () => {} };

export const ticketExamples: RouteExamples<TicketRoutes> = {
  RequestDetail: { db_id: 1 },
  WHRequestDetail: { db_id: 46 },
  HotlineRequestDetail: { db_id: 91 },
  ReportOOSRequestDetail: { db_id: 136 },
  CSRequestDetail: { db_id: 91 },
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
