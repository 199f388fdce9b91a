import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { APPROVED, COUNTED } from '@/config/auditStatus';
import { Colors } from '@/config/theme/Colors';
import { usePermission } from '@/data/calls/usePermission';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { AuditProductHead } from '../count/AuditProductHead';
import { ErpQuantities } from '../count/ErpQuantities';
import { auditStateOf } from '../shared/auditStateOf';
import { StoreAuditItemUtils, type ProductToCount } from '../shared/StoreAuditItemUtils';
import { useAuditNews } from '../shared/useAuditNews';
import { revertApproval } from './approveProducts';
import { useApproval } from './useApproval';

export interface ApprovalParams {
  data: ProductToCount;
}

/** One product for the supervisor of the audit: to approve its difference, or to count it again. */
export function ApprovalScreen() {
  const [product, setProduct] = useState(useRoute<'PRODUCT_DETAIL_ADMIN_SCREEN'>().params.data);
  const [isEntered, setIsEntered] = useState(false);
  useConfirmLeave(isEntered);
  const mayApprove = usePermission('approveDifferenceQuantityItem');
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const approve = useApproval(product.store);
  const { tell } = useOverlay();
  const { status, audit_time } = auditStateOf(product);

  useAuditNews((changed) => {
    const now = changed.find(({ product_id }) => product_id === product.product_id);
    if (now) setProduct({ ...product, ...now } as ProductToCount);
  });

  const approveThis = () =>
    approve([{ product_id: product.product_id ?? 0, audit_time }], () =>
      tell({ message: 'Bạn đã duyệt thành công', button: 'OK' }),
    );

  const takeBack = () =>
    submit({
      send: () => revertApproval(product.store.db_id, product.product_id ?? 0),
      onSent: (now) => now && dispatch(actions.checkSumRefreshUpdate({ products: [now] })),
    });

  const countAgain = () =>
    dispatch(
      actions.navChangeScreen({
        screenName: 'PRODUCT_DETAIL_ADMIN_EDIT_SCREEN',
        data: product,
        onCounts(storeAuditItemUnits) {
          setIsEntered(true);
          setProduct((last) => ({ ...last, storeAuditItemUnits }));
        },
        refreshWhenUpdateSuccess(saved) {
          setIsEntered(false);
          setProduct(StoreAuditItemUtils.mapProductVariantAndStoreAuditItem({ ...product, ...saved }));
        },
      }),
    );

  return (
    <ScreenFrame title="Kiểm kê sản phẩm">
      <ScrollBody>
        <Card style={{ marginHorizontal: 0 }}>
          <AuditProductHead product={product} />
        </Card>
        <ErpQuantities productId={product.product_id} />
      </ScrollBody>
      {status === COUNTED ? (
        <FootBar>
          <Button text="Kiểm lại" outlined color={Colors.orange} onPress={countAgain} />
          {mayApprove ? <Button text="Duyệt" color={Colors.green_25_172_0} onPress={approveThis} /> : null}
        </FootBar>
      ) : null}
      {status === APPROVED && mayApprove ? (
        <FootBar>
          <Button text="Duyệt Lại" onPress={() => void takeBack()} />
        </FootBar>
      ) : null}
    </ScreenFrame>
  );
}
