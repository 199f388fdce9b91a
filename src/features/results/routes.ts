import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

export interface ResultsRoutes {
  DETAIL_KPI_PERSONAL_NEW_SCREEN: undefined;
  DETAIL_KPI_STORE_SCREEN: undefined;
  DETAIL_SALARY_SCREEN: undefined;
  DetailKPIPersonalScreen: undefined;
  StaffCommissionScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ResultsRoutes {}
}

export const resultsRoutes: RouteTable<ResultsRoutes> = {
  DETAIL_KPI_PERSONAL_NEW_SCREEN: async () =>
    (await import('./monthly/DetailKPIPersonalScreenNew')).DetailKPIPersonalScreenNew,
  DETAIL_KPI_STORE_SCREEN: atStore(
    async () => (await import('./monthly/DetailKPIStoreScreen')).DetailKPIStoreScreen,
  ),
  DETAIL_SALARY_SCREEN: async () => (await import('./monthly/DetailSalaryScreen')).DetailSalaryScreen,
  StaffCommissionScreen: async () =>
    (await import('./commission/StaffCommissionScreen')).StaffCommissionScreen,

  // Nothing opens this one.
  DetailKPIPersonalScreen: async () =>
    (await import('./monthly/DetailKPIPersonalScreen')).DetailKPIPersonalScreen,
};
