/*
 * Gives CountEntry the product from the route and no callbacks, so the entry itself asks before
 * unsaved counts are left.
 */
import { useRoute } from '@/navigation/useRoute';

import type { ProductToCount } from '../shared/StoreAuditItemUtils';
import { CountEntry } from './CountEntry';

export interface CountParams {
  data: ProductToCount;
}

/** Where an employee counts a product. */
export function CountScreen() {
  const { params } = useRoute<'PRODUCT_CHECK_SUM_EDIT_SCREEN'>();
  return <CountEntry product={params.data} />;
}
