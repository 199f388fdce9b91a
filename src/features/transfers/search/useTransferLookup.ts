import { useRounds } from '@/components/utils/useRounds';
import { findProduct } from '@/features/products/shared/findProduct';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { useAppDispatch } from '@/store/hooks';

import type { TransferKind } from '../TransferKind';
import { isTransferCode } from '../TransferOrder';

/** Opens what a code stands for: a transfer order, or the orders that carry a product. */
export function useTransferLookup({ find, opens }: TransferKind) {
  const dispatch = useAppDispatch();
  const whenOnTop = useWhenOnTop();
  const { busy, tell, tellFailure } = useOverlay();
  const beginRound = useRounds();

  async function findScreen(code: string) {
    if (isTransferCode(code)) {
      const item = await find(code);
      return item && opens.detail({ item });
    }
    const product = await findProduct(code, null);
    return product && opens.ofProduct({ product: { name: product.name, erp_sku: product.erp_sku } });
  }

  return async function lookUp(text: string) {
    const code = text.trim();
    // The keyboard's search key works above the overlay too: only the last search leads anywhere.
    const isLatest = beginRound();
    try {
      const screen = await busy(findScreen(code));
      if (!isLatest()) return;
      if (screen) whenOnTop(() => dispatch(screen));
      else tell({ message: `Không có dữ liệu về ${code}`, button: 'OK' });
    } catch (error) {
      if (isLatest()) tellFailure(error, { button: 'OK' });
    }
  };
}
