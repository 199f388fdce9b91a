import { dateText } from '@/components/utils/dateText';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { AuditProduct } from '../shared/findAuditProduct';
import { approveProducts, type SeenProduct } from './approveProducts';

const MOST_NAMED = 4;

const resultOf = ({ name, unit, lastResult }: AuditProduct) =>
  `${name}: ${lastResult?.audit_user?.name} kiểm lại lúc ${dateText(lastResult?.audit_time, 'HH:mm, DD-MM-YYYY')}, chênh lệch ${lastResult?.difference_quantity} ${unit?.web_name ?? ''}`;

/** Approves differences, but none that the supervisor hasn't seen. */
export function useApproval() {
  const store = useAppSelector(({ user }) => user.store);
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { ask } = useOverlay();

  const askAboutRecounted = (products: readonly AuditProduct[]) =>
    new Promise<boolean>((answer) => {
      const more = products.length - MOST_NAMED;
      ask({
        message: [
          ...products.slice(0, MOST_NAMED).map(resultOf),
          ...(more > 0 ? [`và ${more} sản phẩm khác vừa được kiểm lại.`] : []),
          'Bạn có muốn duyệt kết quả mới này không?',
        ].join('\n'),
        yes: 'Duyệt',
        no: 'Xem lại',
        suggests: 'no',
        onYes: () => answer(true),
        onNo: () => answer(false),
      });
    });

  return (seen: readonly SeenProduct[], onApproved: () => void) =>
    submit({
      send: () => (store ? approveProducts(store.db_id, seen, askAboutRecounted) : undefined),
      onSent({ products, isApproved }) {
        dispatch(actions.checkSumRefreshUpdate({ products }));
        if (isApproved) onApproved();
      },
      failure: { button: 'OK' },
    });
}
