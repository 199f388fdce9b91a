/*
 * Sample parameters for the delivery routes, keyed by screen name and checked against
 * `DeliveryRoutes`. The order screens get an id, and the callbacks do nothing, so a scan or choice
 * made there has no effect.
 */
import type { RouteExamples } from '@/navigation/ScreenLoader';

import { wholeFilter } from './list/DeliveryFilter';
import type { DeliveryRoutes } from './routes';

export const usedBy = 'storeManager';

export const deliveryExamples: RouteExamples<DeliveryRoutes> = {
  DELIVERY_MAN_FILTER_SCREEN: { filter: wholeFilter, onFilter: () => {} },
  STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN: { id: 'DO-5200' },
  STEP_DELIVERY_SCREEN: { id: 'DO-5198' },
  STEP_COMPLETE_SCREEN: { id: 'DO-5185' },
  STEP_CANCEL_SCREEN: { id: 'DO-5183' },
  FT_SCAN_SCREEN: { onScanSuccess: () => {} },
  SEARCH_STORE_DELIVERY_SCREEN: { onSelectStore: () => {} },
};
