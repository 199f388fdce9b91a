/*
 * Holds the numbers entered for one product's units and saves them through useSubmitCount. Each
 * change replaces one unit in the local state and goes to onCounts, if given. The button calls
 * save with the product as it was opened, send hands the current units to saveCount, and onSent
 * reports the saved product. The head shows the product from useProductNow, while the units stay
 * as the employee entered them.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { UnitCount } from '@/features/stockCount/shared/UnitCount';
import { useSubmitCount } from '@/features/stockCount/shared/useSubmitCount';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { AuditProduct } from '../shared/findAuditProduct';
import type { ProductToCount, UnitLine } from '../shared/StoreAuditItemUtils';
import { useTellAudit } from '../shared/useAuditNews';
import { useProductNow } from '../shared/useProductNow';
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
  // Read on the first render only, so a later product prop doesn't overwrite what was entered.
  const [units, setUnits] = useState(product.storeAuditItemUnits);
  const employee_id = useAppSelector(({ user }) => user.employee_id);
  // Compares references, not numbers: typing 5 and then the old number again still counts as a
  // change, because count makes a new array. With onCounts the caller has the counts, so leaving
  // asks nothing.
  useConfirmLeave(!onCounts && units !== product.storeAuditItemUnits);
  const { tell } = useOverlay();
  const dispatch = useAppDispatch();
  const tellAudit = useTellAudit();
  const now = useProductNow(product);

  function count(counted: UnitLine, count_stock_quantity: number) {
    // Finds the unit by identity, so counted must be an object of the current array. The other
    // units keep their objects.
    const next = units.map((unit) => (unit === counted ? { ...unit, count_stock_quantity } : unit));
    setUnits(next);
    onCounts?.(next);
  }

  const save = useSubmitCount<AuditProduct, AuditProduct>({
    send(seen) {
      const { store, product_id } = product;
      // Comes before the dispatch, so without a product id neither a refresh nor a save is
      // started.
      if (product_id == null) return;
      dispatch(actions.checkSumResetRefresh());
      // tellAudit takes a list, so a single product is wrapped in one; undefined is passed on as
      // it is.
      const news = { tell: (counted?: AuditProduct) => tellAudit(counted && [counted]) };
      return saveCount({ store, product_id, units, employee_id, seen, news });
    },
    // onSaved hears of the product at once, but the screen goes back only when the message is
    // closed.
    onSent(saved) {
      onSaved?.(saved);
      tell({ message: 'Bạn đã cập nhật thành công', button: 'OK', onClose: goBack });
    },
    failure: { button: 'OK' },
  });

  return (
    <ScreenFrame title="Kiểm kê sản phẩm chi tiết">
      <ScrollBody>
        <Card>
          <AuditProductHead product={now} admin={admin} />
          {units.map((unit) => (
            <UnitCount
              key={unit.product_variant_id}
              unit={unit.productVariant?.unit}
              count={unit.count_stock_quantity}
              onChange={(quantity) => count(unit, quantity)}
            />
          ))}
        </Card>
        <ErpQuantities product={product} />
        {admin ? null : <ProductHistoryButton productId={product.product_id} />}
      </ScrollBody>
      <FootBar>
        <Button text="Cập nhật" onPress={() => save(product)} />
      </FootBar>
    </ScreenFrame>
  );
}
