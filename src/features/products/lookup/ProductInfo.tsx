import type { ReactNode } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { formatThousands } from '@/components/utils/numbers';

import { ProductPlaceCard, type PlacedProduct } from '../shared/ProductPlaceCard';
import type { StoreUnit } from '../shared/StoreProduct';
import { unitColor } from '../shared/unitColor';
import { UnitTable, type UnitColumn } from '../shared/UnitTable';
import { ProductPromotions } from './ProductPromotions';

const columns: readonly UnitColumn<StoreUnit>[] = [
  {
    title: 'Đơn giá',
    valueOf: ({ price }) => (price ? `${formatThousands(price)} đ` : price),
    isWide: true,
    isStrong: true,
  },
  { title: 'Tồn kho AX', valueOf: ({ stock_quantity }) => stock_quantity },
  { title: 'Tồn kho CH', valueOf: ({ store_stock_quantity }) => store_stock_quantity, isStrong: true },
  { title: 'Bán trong 30d', valueOf: ({ sale_quantity_in_30_days }) => sale_quantity_in_30_days },
];

interface Props extends Pick<PlacedProduct, 'store'> {
  product: PlacedProduct['product'] | undefined;
  units: readonly StoreUnit[] | null | undefined;
  head?: ReactNode;
  /** What can be done about the product. */
  children?: ReactNode;
}

/** Where a product lies, what it costs, how much there is, and what promotions run on it. */
export function ProductInfo({ product, store, units, head, children }: Props) {
  const promotions = (units ?? []).flatMap(({ retail_discounts }, position) =>
    (retail_discounts ?? []).map((promotion) => ({ ...promotion, colors: [unitColor(position)] })),
  );
  return (
    <BarFrame title={product?.name ?? ''}>
      {product ? (
        <ScrollBody>
          {head}
          <ProductPlaceCard product={product} store={store} />
          <UnitTable units={units ?? []} columns={columns} />
          <ProductPromotions promotions={promotions} />
          {children}
        </ScrollBody>
      ) : null}
    </BarFrame>
  );
}
