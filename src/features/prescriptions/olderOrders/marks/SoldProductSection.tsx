import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';

import { SOLD } from './productMarks';
import { ProductNumberGrid, type MarkProps } from './ProductNumberGrid';

/** The products that were sold as prescribed. */
export const SoldProductSection = (marking: MarkProps) => (
  <FieldCard>
    <FieldTitle title="Thuốc bán được theo đơn" />
    <ProductNumberGrid {...marking} value={SOLD} />
  </FieldCard>
);
