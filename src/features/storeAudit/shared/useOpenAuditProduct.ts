import { useRounds } from '@/components/utils/useRounds';
import { NOT_COUNTED } from '@/config/auditStatus';
import { isSame } from '@/data/once/isSame';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { auditStateOf, seenOf, type Audited } from './auditStateOf';
import { findAuditProduct, type AuditProduct } from './findAuditProduct';
import { StoreAuditItemUtils } from './StoreAuditItemUtils';
import { useTellAudit } from './useAuditNews';

type ProductScreen =
  'PRODUCT_CHECK_SUM_EDIT_SCREEN' | 'PRODUCT_CHECK_SUM_DETAIL_SCREEN' | 'PRODUCT_DETAIL_ADMIN_SCREEN';

const INVALID_CODE = 'Mã QR không hợp lệ. Vui lòng cung cấp lại mã QR';
const OTHER_CODE = 'Quét mã QR khác';

interface Opening {
  /** The screen for a product; unless told otherwise its count entry or, once it is counted, its result. */
  screenOf?: (product: AuditProduct) => ProductScreen;
  /** The row that was touched: if the product has changed since it was loaded, the list hears of it. */
  listed?: Audited;
  /** Said when the store's current audit has no such product. */
  missing?: string;
  /** The button below that. */
  button?: string;
  onOpened?: () => void;
}

export const countOrResult = (isToCount: boolean) =>
  isToCount ? 'PRODUCT_CHECK_SUM_EDIT_SCREEN' : 'PRODUCT_CHECK_SUM_DETAIL_SCREEN';

const usualScreen = (product: AuditProduct) => countOrResult(auditStateOf(product).status === NOT_COUNTED);

/** Looks a product up in the current audit of the employee's store, and opens it there. */
export function useOpenAuditProduct() {
  const store = useAppSelector(({ user }) => user.store);
  const dispatch = useAppDispatch();
  const { busy, tell, tellFailure } = useOverlay();
  const tellAudit = useTellAudit();
  const whenOnTop = useWhenOnTop();
  const beginRound = useRounds();

  return async (
    wanted: { barcode: string } | { product_id: number },
    { screenOf = usualScreen, listed, missing = INVALID_CODE, button = OTHER_CODE, onOpened }: Opening = {},
  ) => {
    if (!store) return tell({ message: 'Bạn chưa chọn cửa hàng' });
    const isLatest = beginRound();
    try {
      const product = await busy(findAuditProduct({ store_id: store.db_id, ...wanted }));
      if (!isLatest()) return;
      if (!product) return tell({ message: missing, button });
      if (listed && !isSame(seenOf(product), seenOf(listed))) tellAudit([product]);
      whenOnTop(() => {
        const data = StoreAuditItemUtils.mapProductVariantWithQualityIsZero({ ...product, store });
        dispatch(actions.navChangeScreen({ screenName: screenOf(product), data }));
        onOpened?.();
      });
    } catch (error) {
      if (isLatest()) tellFailure(error, { fallback: INVALID_CODE, button: OTHER_CODE });
    }
  };
}
