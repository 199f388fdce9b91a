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
import { StoreAuditItemUtils, type ProductToCount, type UnitLine } from '../shared/StoreAuditItemUtils';
import { useTellAudit } from '../shared/useAuditNews';
import { useProductNow } from '../shared/useProductNow';
import { revertApproval } from './approveProducts';
import { useApproval } from './useApproval';

export interface ApprovalParams {
  data: ProductToCount;
}

/** One product for the supervisor of the audit: to approve its difference, or to count it again. */
export function ApprovalScreen() {
  const { data } = useRoute<'PRODUCT_DETAIL_ADMIN_SCREEN'>().params;
  const product = useProductNow(data);
  /** Counted here and not saved yet. */
  const [entered, setEntered] = useState<readonly UnitLine[] | null>(null);
  const [hasSaved, setHasSaved] = useState(false);
  useConfirmLeave(entered !== null);
  const mayApprove = usePermission('approveDifferenceQuantityItem');
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const tellAudit = useTellAudit();
  const { ask, tell } = useOverlay();
  const approve = useApproval(product.store, () => {
    setEntered(null);
    tell({ message: 'Bạn đã duyệt thành công', button: 'OK' });
  });
  const { status } = auditStateOf(product);

  function approveShown() {
    if (!entered) return approve([product]);
    ask({
      message:
        'Số bạn vừa kiểm lại chưa được lưu. Bạn có muốn bỏ số đó và duyệt kết quả đang hiển thị không?',
      yes: 'Duyệt',
      no: 'Xem lại',
      suggests: 'no',
      onYes: () => approve([product]),
    });
  }

  const takeBack = () =>
    submit({
      send: () =>
        revertApproval({ store_id: product.store.db_id, seen: [product], news: { tell: tellAudit } }),
    });

  function countAgain() {
    // Whoever goes on after a count of their own begins with the last one, which a colleague may have made since.
    const start = hasSaved ? StoreAuditItemUtils.mapProductVariantAndStoreAuditItem(product) : product;
    dispatch(
      actions.navChangeScreen({
        screenName: 'PRODUCT_DETAIL_ADMIN_EDIT_SCREEN',
        data: { ...start, storeAuditItemUnits: entered ?? start.storeAuditItemUnits },
        onCounts: setEntered,
        refreshWhenUpdateSuccess() {
          setEntered(null);
          setHasSaved(true);
        },
      }),
    );
  }

  return (
    <ScreenFrame title="Kiểm kê sản phẩm">
      <ScrollBody>
        <Card>
          <AuditProductHead product={product} />
        </Card>
        <ErpQuantities product={product} />
      </ScrollBody>
      {status === COUNTED ? (
        <FootBar>
          <Button text="Kiểm lại" outlined color={Colors.orange} onPress={countAgain} />
          {mayApprove ? <Button text="Duyệt" color={Colors.green_25_172_0} onPress={approveShown} /> : null}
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
