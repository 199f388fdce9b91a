import { useOnChange } from '@/components/utils/useOnChange';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AuditedProduct } from '@/store/stockCount/checksumNewSlice';

/**
 * What audit screens tell each other: how products stand after a count or an approval. There are none where nobody can
 * tell, so that it has to be asked for again.
 */
export function useAuditNews(onChanged: (products: readonly AuditedProduct[]) => void) {
  const changed = useAppSelector(({ checksumNew }) => checksumNew.changedProducts);
  useOnChange(changed, (products) => products && onChanged(products));
}

export function useTellAudit() {
  const dispatch = useAppDispatch();
  return (products: readonly AuditedProduct[] = []) =>
    void dispatch(actions.checkSumRefreshUpdate({ products }));
}
