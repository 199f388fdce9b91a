/*
 * Renders nothing without a product id, because the history screen can't query without one;
 * otherwise a press opens that screen with the id.
 */
import { Button } from '@/components/buttons/Button';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

/** The way to all results of a product. */
export function ProductHistoryButton({ productId }: { productId: number | null | undefined }) {
  const dispatch = useAppDispatch();
  return productId == null ? null : (
    <Button
      text="Lịch sử kiểm kê"
      outlined
      onPress={() =>
        dispatch(actions.navChangeScreen({ screenName: 'HISTORY_SCAN_OF_PRODUCT_SCREEN', productId }))
      }
    />
  );
}
