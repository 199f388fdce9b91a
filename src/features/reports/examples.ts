import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { ReportRoutes } from './routes';

const store = { db_id: 101 };

export const reportExamples: RouteExamples<ReportRoutes> = {
  WEB_VIEW_SCREEN: { data: { uri: 'https://talvenoria.example/', title: 'Doanh thu cửa hàng' } },
  ChartStoreSaleScreen: { store },
  CHART_STORE_SALE_STORE_SUPPORT: { store },
};
