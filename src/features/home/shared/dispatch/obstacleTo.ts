import { isStandIn } from '@/store/user/fallbackStore';
import type { StoreRecord } from '@/store/user/Employee';

import { FEATURES } from './features';

/** Why a feature can't open while the employee works in this store. */
export function obstacleTo(code: number, store: StoreRecord | null): 'noStore' | 'invalidStore' | null {
  const feature = FEATURES[code];
  if (!feature || (feature.needs && !store)) return 'noStore';
  return feature.needs === 'realStore' && isStandIn(store) ? 'invalidStore' : null;
}
