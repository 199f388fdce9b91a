import { useRoute } from '@/navigation/useRoute';

import { CountEntry } from '../count/CountEntry';
import type { AuditProduct } from '../shared/findAuditProduct';
import type { ProductToCount, UnitLine } from '../shared/StoreAuditItemUtils';

export interface RecountParams {
  data: ProductToCount;
  /** Keeps what was counted, in case the supervisor leaves and comes back to it. */
  onCounts?: (units: readonly UnitLine[]) => void;
  refreshWhenUpdateSuccess?: (saved: AuditProduct) => void;
}

/** Where the supervisor of an audit counts a product again. */
export function RecountScreen() {
  const { data, onCounts, refreshWhenUpdateSuccess } = useRoute<'PRODUCT_DETAIL_ADMIN_EDIT_SCREEN'>().params;
  return <CountEntry admin product={data} onCounts={onCounts} onSaved={refreshWhenUpdateSuccess} />;
}
