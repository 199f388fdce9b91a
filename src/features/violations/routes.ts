import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ViolateCreateParams } from './ViolateCreateScreen';
import type { ViolateDetailParams } from './ViolateDetailScreen';

export interface ViolationRoutes {
  VIOLATE_LIST_SCREEN: undefined;
  VIOLATE_DETAIL_SCREEN: ViolateDetailParams;
  VIOLATE_CREATE_SCREEN: ViolateCreateParams | undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ViolationRoutes {}
}

export const violationRoutes: RouteTable<ViolationRoutes> = {
  VIOLATE_LIST_SCREEN: async () => (await import('./ViolateListScreen')).ViolateListScreen,
  VIOLATE_DETAIL_SCREEN: async () => (await import('./ViolateDetailScreen')).ViolateDetailScreen,
  VIOLATE_CREATE_SCREEN: async () => (await import('./ViolateCreateScreen')).ViolateCreateScreen,
};
