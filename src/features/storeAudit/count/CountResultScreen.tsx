import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { StoreAuditItemUtils, type ProductOfStore } from '../shared/StoreAuditItemUtils';
import { AuditProductHead } from './AuditProductHead';
import { ErpQuantities } from './ErpQuantities';
import { ProductHistoryButton } from './ProductHistoryButton';

export interface CountResultParams {
  data: ProductOfStore;
  /** The result of an audit that has ended: nothing more is counted there. */
  history?: boolean;
}

/** What the last count of a product came to. */
export function CountResultScreen() {
  const { data: product, history = false } = useRoute<'PRODUCT_CHECK_SUM_DETAIL_SCREEN'>().params;
  const dispatch = useAppDispatch();

  // The count entry takes this screen's place: whoever leaves it is back where the product was found.
  const countAgain = () =>
    dispatch(
      actions.replaceScreen({
        routeName: 'PRODUCT_CHECK_SUM_EDIT_SCREEN',
        params: { data: StoreAuditItemUtils.mapProductVariantWithQualityIsZero(product) },
      }),
    );

  return (
    <ScreenFrame title="Kiểm kê sản phẩm chi tiết">
      <ScrollBody>
        <Card>
          <AuditProductHead product={product} />
        </Card>
        <ErpQuantities product={product} />
        <ProductHistoryButton productId={product.product_id} />
      </ScrollBody>
      {history ? null : (
        <FootBar>
          <Button text="Kiểm lại" onPress={countAgain} />
        </FootBar>
      )}
    </ScreenFrame>
  );
}
