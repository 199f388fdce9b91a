import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { UnitCount } from '@/features/stockCount/shared/UnitCount';
import { useAskToReplaceCount } from '@/features/stockCount/shared/useAskToReplaceCount';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { auditStateOf } from '../shared/auditStateOf';
import type { AuditProduct } from '../shared/findAuditProduct';
import type { ProductToCount, UnitLine } from '../shared/StoreAuditItemUtils';
import { AuditProductHead } from './AuditProductHead';
import { ErpQuantities } from './ErpQuantities';
import { ProductHistoryButton } from './ProductHistoryButton';
import { saveCount } from './saveCount';

interface Props {
  product: ProductToCount;
  /** Shows nothing of the count before this one, and no way to those before it. */
  admin?: boolean;
  /** Hears every change, so that what is not saved yet can be gone on with. */
  onCounts?: (units: readonly UnitLine[]) => void;
  onSaved?: (saved: AuditProduct) => void;
}

/** How many of each unit of a product are in the store. */
export function CountEntry({ product, admin = false, onCounts, onSaved }: Props) {
  const { goBack } = useRoute();
  const [units, setUnits] = useState(product.storeAuditItemUnits);
  const employee_id = useAppSelector(({ user }) => user.employee_id);
  useConfirmLeave(!onCounts && units !== product.storeAuditItemUnits);
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { tell } = useOverlay();
  const askToReplace = useAskToReplaceCount();

  function count(counted: UnitLine, count_stock_quantity: number) {
    const next = units.map((unit) => (unit === counted ? { ...unit, count_stock_quantity } : unit));
    setUnits(next);
    onCounts?.(next);
  }

  function save(seen = auditStateOf(product).audit_time) {
    const { store, product_id } = product;
    void submit({
      send: () =>
        product_id == null ? undefined : saveCount({ store, product_id, units, employee_id, seen }),
      async onSent({ product: counted, isOthers }) {
        if (isOthers) {
          const { audit_user, audit_time } = counted.lastResult ?? {};
          if (await askToReplace({ name: audit_user?.name, time: audit_time })) save(audit_time);
          return;
        }
        dispatch(actions.checkSumRefreshUpdate({ products: [counted] }));
        onSaved?.(counted);
        tell({ message: 'Bạn đã cập nhật thành công', button: 'OK', onClose: goBack });
      },
      failure: { button: 'OK' },
    });
  }

  return (
    <ScreenFrame title="Kiểm kê sản phẩm chi tiết">
      <ScrollBody>
        <Card style={{ marginHorizontal: 0 }}>
          <AuditProductHead product={product} admin={admin} />
          {units.map((unit) => (
            <UnitCount
              key={unit.product_variant_id}
              unit={unit.productVariant?.unit}
              count={unit.count_stock_quantity}
              onChange={(quantity) => count(unit, quantity)}
            />
          ))}
        </Card>
        <ErpQuantities productId={product.product_id} />
        {admin ? null : <ProductHistoryButton productId={product.product_id} />}
      </ScrollBody>
      <FootBar>
        <Button text="Cập nhật" onPress={() => save()} />
      </FootBar>
    </ScreenFrame>
  );
}
