import { atStore } from '@/components/stores/atStore';
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { CheckListParams } from './PosmDetailScreen';
import type { CheckListFilterParams } from './PosmFilterScreen';
import type { LineReceiptParams } from './PosmReceiveScreen';

export interface PosmChecklistRoutes {
  TAB_POSM_TRACKING_SCREEN: undefined;
  POSM_DETAIL_SCREEN: CheckListParams;
  POSM_FILTER_SCREEN: CheckListFilterParams;
  POSM_RECEIVE_SCREEN: LineReceiptParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends PosmChecklistRoutes {}
}

export const posmChecklistRoutes: RouteTable<PosmChecklistRoutes> = {
  TAB_POSM_TRACKING_SCREEN: atStore(
    async () => (await import('./PosmTrackingTabScreen')).PosmTrackingTabScreen,
  ),
  POSM_DETAIL_SCREEN: async () => (await import('./PosmDetailScreen')).PosmDetailScreen,
  POSM_FILTER_SCREEN: async () => (await import('./PosmFilterScreen')).PosmFilterScreen,

  // Nothing opens this.
  POSM_RECEIVE_SCREEN: async () => (await import('./PosmReceiveScreen')).PosmReceiveScreen,
};
