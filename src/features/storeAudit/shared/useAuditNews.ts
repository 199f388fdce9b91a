import { useOnChange } from '@/components/utils/useOnChange';
import { useAppSelector } from '@/store/hooks';
import type { AuditedProduct } from '@/store/stockCount/checksumNewSlice';

/** What audit screens tell each other: how products stand after a count or an approval. */
export function useAuditNews(onChanged: (products: readonly AuditedProduct[]) => void) {
  const changed = useAppSelector(({ checksumNew }) => checksumNew.changedProducts);
  useOnChange(changed, onChanged);
}
