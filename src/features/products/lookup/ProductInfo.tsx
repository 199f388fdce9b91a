import type { ReactNode } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';

import { ProductPlaceCard } from '../shared/ProductPlaceCard';
import type { StoreProduct, StoreUnit } from '../shared/StoreProduct';
import { ProductPromotions } from './ProductPromotions';
import { ProductUnits } from './ProductUnits';
import { unitColor } from './unitColor';

interface Props {
  product: StoreProduct | undefined;
  units: readonly StoreUnit[] | null | undefined;
  /** What can be done about the product. */
  children?: ReactNode;
}

/** Where a product lies, what it costs, how much there is, and what promotions run on it. */
export function ProductInfo({ product, units, children }: Props) {
  const promotions = (units ?? []).flatMap(({ retail_discounts }, position) =>
    (retail_discounts ?? []).map((promotion) => ({ promotion, colors: [unitColor(position)] })),
  );
  return (
    <BarFrame title={product?.name ?? ''}>
      {product ? (
        <ScrollBody>
          <ProductPlaceCard product={product} />
          <ProductUnits units={units ?? []} />
          <ProductPromotions promotions={promotions} />
          {children}
        </ScrollBody>
      ) : null}
    </BarFrame>
  );
}
