import { dateText } from '@/components/utils/dateText';
import { COUNTED } from '@/config/auditStatus';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { auditStateOf } from '../shared/auditStateOf';
import type { AuditProduct } from '../shared/findAuditProduct';
import { approveProducts, type SeenProduct } from './approveProducts';

const MOST_NAMED = 4;

const isCounted = (product: AuditProduct) => auditStateOf(product).status === COUNTED;

const standingOf = (product: AuditProduct) => {
  const { name, unit, lastResult } = product;
  return isCounted(product)
    ? `${name}: ${lastResult?.audit_user?.name} kiểm lại lúc ${dateText(lastResult?.audit_time, 'HH:mm, DD-MM-YYYY')}, chênh lệch ${lastResult?.difference_quantity} ${unit?.web_name ?? ''}`
    : `${name}: chưa kiểm trong đợt hiện tại, nên chưa duyệt được`;
};

function describe(products: readonly AuditProduct[]) {
  const more = products.length - MOST_NAMED;
  return [
    ...products.slice(0, MOST_NAMED).map(standingOf),
    ...(more > 0 ? [`và ${more} sản phẩm khác vừa thay đổi.`] : []),
  ].join('\n');
}

/** Approves differences in a store, but none that the supervisor hasn't seen. */
export function useApproval(store: StoreRecord | null) {
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { ask, tell } = useOverlay();

  return function approve(seen: readonly SeenProduct[], onApproved: (count: number) => void) {
    void submit({
      send: () => (store ? approveProducts(store.db_id, seen) : undefined),
      onSent({ products, changed }) {
        dispatch(actions.checkSumRefreshUpdate({ products }));
        if (changed.length === 0) return onApproved(products.length);

        const counted = products.filter(isCounted);
        if (counted.length === 0) return tell({ message: describe(changed), button: 'OK' });
        ask({
          message: `${describe(changed)}\nBạn có muốn duyệt kết quả mới này không?`,
          yes: 'Duyệt',
          no: 'Xem lại',
          suggests: 'no',
          onYes: () => approve(counted.map(asSeen), onApproved),
        });
      },
      failure: { button: 'OK' },
    });
  };
}

const asSeen = ({ product_id, lastResult }: AuditProduct): SeenProduct => ({
  product_id: product_id ?? 0,
  audit_time: lastResult?.audit_time,
});
