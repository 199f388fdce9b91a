import { useRealStore } from '@/components/stores/useRealStore';
import { useRounds } from '@/components/utils/useRounds';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import type { StoreRecord } from '@/store/user/Employee';

/** Asks a service for the product with this code: in a store, or without one in the whole chain. */
export type FindProduct<Product> = (
  code: string,
  store: StoreRecord | null,
) => Promise<Product | null | undefined>;

interface Lookup<Product> {
  find: FindProduct<Product>;
  /** Gets the product, while the screen that asked is on top. */
  onFound: (product: Product) => void;
  /** For work that needs no store: without one, the whole chain is asked at once. */
  isStoreless?: boolean;
}

/**
 * Finds a product by its code or SKU: in the employee's store, and if they want it in the whole chain. What it gives
 * is what a scanner does with a code, or a search with a choice; its promise ends when all has been said.
 */
export function useProductLookup<Product>({ find, onFound, isStoreless = false }: Lookup<Product>) {
  const store = useRealStore();
  const { ask, busy, tell, tellFailure } = useOverlay();
  const whenOnTop = useWhenOnTop();
  const beginRound = useRounds();

  const mayAskChain = () =>
    new Promise<boolean>((answer) =>
      ask({
        message: store
          ? 'Không có sản phẩm tại cửa hàng\n Bạn có muốn kiểm tra sản phẩm trong hệ thống?'
          : 'Bạn đang không có chọn cửa hàng vì vậy sẽ kiểm tra sản phẩm trong hệ thống',
        yes: 'Kiểm tra',
        no: 'Không',
        onYes: () => answer(true),
        onNo: () => answer(false),
      }),
    );

  return async function lookUp(code: string) {
    // A handset's reader and the keyboard's search key work below the overlay too: only the last code leads anywhere.
    let isLatest = beginRound();
    if (!code) return;
    try {
      const inStore = store && (await busy(find(code, store)));
      if (!isLatest()) return;
      const asksChainAtOnce = isStoreless && !store;
      if (!inStore && !asksChainAtOnce) {
        if (!(await mayAskChain())) return;
        isLatest = beginRound();
      }
      const product = inStore || (await busy(find(code, null)));
      if (!isLatest()) return;
      if (product) whenOnTop(() => onFound(product));
      else
        tell({
          message: 'Không có sản phẩm trong hệ thống, Bạn vui lòng kiểm tra lại hoặc liên hệ với IT',
          button: 'OK',
        });
    } catch (error) {
      if (isLatest())
        tellFailure(error, {
          fallback: 'Đã có lỗi xảy ra bạn vui lòng liên hệ với team IT để được hỗ trợ',
          button: 'OK',
        });
    }
  };
}
