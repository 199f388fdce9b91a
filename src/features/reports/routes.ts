import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ChartStoreSaleParams } from './storeSales/ChartStoreSaleScreen';
import type { WebviewReportParams } from './portal/WebviewReportScreen';
import type { WebViewParams } from './WebViewScreen';

export interface ReportRoutes {
  REPORT_NEW_SCREEN: undefined;
  WEB_VIEW_SCREEN: WebViewParams | undefined;
  ChartStoreSaleScreen: ChartStoreSaleParams;
  /** The same chart, of a store that was searched for. */
  CHART_STORE_SALE_STORE_SUPPORT: ChartStoreSaleParams;
  SEARCH_STORE_SCREEN_STORE_SUPPORT: undefined;
  KPI_REPORT_SCREEN: undefined;
  BIReportScreen: undefined;
  WebviewReportScreen: WebviewReportParams | undefined;
  WebViewLinkTest: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ReportRoutes {}
}

const salesChart = async () => (await import('./storeSales/ChartStoreSaleScreen')).ChartStoreSaleScreen;

export const reportRoutes: RouteTable<ReportRoutes> = {
  REPORT_NEW_SCREEN: async () => (await import('./ReportNewScreen')).ReportNewScreen,
  WEB_VIEW_SCREEN: async () => (await import('./WebViewScreen')).WebViewScreen,
  ChartStoreSaleScreen: atStore(salesChart),
  CHART_STORE_SALE_STORE_SUPPORT: salesChart,
  SEARCH_STORE_SCREEN_STORE_SUPPORT: async () =>
    (await import('./storeSales/SearchStoreScreen')).SearchStoreScreen,
  KPI_REPORT_SCREEN: async () => (await import('./KPIReportScreen')).KPIReportScreen,

  // Nothing opens these.
  BIReportScreen: async () => (await import('./BIReportScreen')).BIReportScreen,
  WebviewReportScreen: async () => (await import('./portal/WebviewReportScreen')).WebviewReportScreen,
  WebViewLinkTest: async () => (await import('./WebViewLinkTest')).WebViewLinkTest,
};
