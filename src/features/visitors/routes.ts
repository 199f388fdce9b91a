import type { RouteTable } from '@/navigation/ScreenLoader';

import type { VisitorFilterParams } from './FilterVisitorScreen';
import type { VisitorDetailParams } from './VisitorDetailScreen';

export interface VisitorRoutes {
  VISITOR_LIST_SCREEN: undefined;
  FILTER_VISITOR_SCREEN: VisitorFilterParams;
  VISITOR_NEW_SCREEN: undefined;
  VISITOR_DETAIL_SCREEN: VisitorDetailParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends VisitorRoutes {}
}

export const visitorRoutes: RouteTable<VisitorRoutes> = {
  VISITOR_LIST_SCREEN: async () => (await import('./VisitorListScreen')).VisitorListScreen,
  FILTER_VISITOR_SCREEN: async () => (await import('./FilterVisitorScreen')).FilterVisitorScreen,
  VISITOR_NEW_SCREEN: async () => (await import('./VisitorNewScreen')).VisitorNewScreen,
  VISITOR_DETAIL_SCREEN: async () => (await import('./VisitorDetailScreen')).VisitorDetailScreen,
};
