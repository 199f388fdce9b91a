/*
 * Shows the facts of one prescribed product on a card, with its number above them if a position is
 * given. Status codes are shown by name.
 */
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { nameOfCode, STATUS_PRODUCT_ORDER } from '@/config/prescriptionCodes';

import type { PrescribedProduct } from '../prescriptionApi';
import { FactLines } from '../shared/FactLines';

interface Props {
  /**
   * Partial, so a product that still lacks some of its fields can be shown too.
   */
  product: Partial<PrescribedProduct>;
  /** Its place on the prescription, from 1. */
  position?: number;
}

/** A product of a prescription, to read. */
export const PrescriptionProductCard = ({ product, position }: Props) => (
  <Card>
    {position ? <Text face="bold">#{position}</Text> : null}
    <FactLines
      facts={[
        ['SKU :', product.sku],
        ['Tên :', product.name],
        ['Số lượng :', product.quantity],
        ['Đơn vị :', product.unit],
        ['Tình trạng :', nameOfCode(STATUS_PRODUCT_ORDER, product.status)],
        ['Lý do :', product.reason],
      ]}
    />
  </Card>
);
