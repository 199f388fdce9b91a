/*
 * Turns the products a supervisor has looked at into one approval. next picks those still waiting,
 * send passes exactly the list that was seen to approveProducts, and onApproved then gets the
 * length of that list.
 */
import { COUNTED } from '@/config/auditStatus';
import { useSubmitSeen } from '@/features/stockCount/shared/useSubmitSeen';
import type { StoreRecord } from '@/store/user/Employee';

import { auditStateOf } from '../shared/auditStateOf';
import { useTellAudit } from '../shared/useAuditNews';
import { approveProducts, type SeenProduct } from './approveProducts';

/** Approves differences in a store, but none that the supervisor hasn't seen. */
export function useApproval(store: StoreRecord | null, onApproved: (count: number) => void) {
  const tell = useTellAudit();
  return useSubmitSeen<readonly SeenProduct[], number>({
    send: (seen) =>
      store
        ? approveProducts({ store_id: store.db_id, seen, news: { tell } }).then(() => seen.length)
        : undefined,
    onSent: onApproved,
    // With five products now, two of them COUNTED, the question speaks of 2. With none left it
    // gives undefined, not an empty list.
    next(now) {
      const counted = now.filter((product) => auditStateOf(product).status === COUNTED);
      return counted.length > 0 ? counted : undefined;
    },
    question: ({ length }) => `Bạn có muốn duyệt ${length} sản phẩm đang chờ, theo số mới nhất không?`,
    yes: 'Duyệt',
    no: 'Xem lại',
    failure: { button: 'OK' },
  });
}
