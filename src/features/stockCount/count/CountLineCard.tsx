import { Card } from '@/components/Card';

import { lookOfCount } from '../countStatus';
import type { CountedProduct } from '../shared/CountedProduct';
import { ProductHead } from '../shared/ProductHead';
import { UnitCount } from '../shared/UnitCount';

interface Unit {
  readonly db_id: number;
  readonly stock_quantity?: number | null;
  readonly count_stock_quantity?: number | null;
  readonly productVariant?: { readonly unit?: string | null } | null;
}

interface Props {
  line: {
    readonly status?: string | null;
    readonly db_status?: number | null;
    readonly check_time?: string | null;
    readonly product?: CountedProduct | null;
    readonly storeCheckInventoryUnits?: readonly Unit[] | null;
  };
  /** Lets the quantities be entered. */
  onCount?: (unitId: number, count: number) => void;
}

/** A product of a count, with what the ERP and the store hold of each unit. */
export const CountLineCard = ({ line, onCount }: Props) => (
  <Card>
    <ProductHead product={line.product} status={lookOfCount(line)} time={line.check_time} />
    {line.storeCheckInventoryUnits?.map((unit) => (
      <UnitCount
        key={unit.db_id}
        unit={unit.productVariant?.unit}
        erpQuantity={unit.stock_quantity}
        count={unit.count_stock_quantity}
        onChange={onCount && ((count) => onCount(unit.db_id, count))}
      />
    ))}
  </Card>
);
