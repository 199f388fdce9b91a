/*
 * Shows one product of an older order under its place number as a folded section. The SKU has its
 * own line list, which is left out when the product or its `erp_sku` is missing, while the other
 * facts are handed on even when empty.
 */
import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import type { PrescriptionOrder } from '@/store/orders/orderSlice';

import { FactLines } from '../shared/FactLines';

interface Props {
  /** Its place on the prescription, from 1. */
  position: number;
  /**
   * One entry of the order's item list; `NonNullable` is needed because the list itself may be
   * absent.
   */
  item: NonNullable<PrescriptionOrder['prescriptionOrderItems']>[number];
}

/** A prescribed product, folded until it is asked for. */
export const PrescriptionOrderItemCard = ({ position, item }: Props) => (
  <Card style={{ paddingVertical: 4 }}>
    <CollapsibleSection title={String(position)} startsOpen={false}>
      {item.product?.erp_sku ? <FactLines facts={[['SKU :', item.product.erp_sku]]} /> : null}
      <FactLines
        facts={[
          ['Medicine :', item.medicine],
          ['API :', item.api],
          ['Strength :', item.strength],
          ['Quantity :', item.quantity],
          ['Description', item.description],
        ]}
      />
    </CollapsibleSection>
  </Card>
);
