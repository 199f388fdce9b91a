import type { getProductDetailQuery } from '@/__generated__/getProductDetailQuery.graphql';

import type { FieldChange } from '../kit/resetByKey';
import type { Path } from '../kit/setAtPath';
import type { OutcomeRecord } from '../OutcomeRecord';

export type ProductStock = NonNullable<getProductDetailQuery['response']['appProductStock']>;
export type ProductUnit = NonNullable<ProductStock['productVariants']>[number];
type Discount = NonNullable<ProductUnit['retailDiscounts']>[number];

/** A promotion with the colours of the units that carry it; only the first four units have one. */
export type ColoredDiscount = Discount & { colors: readonly (string | undefined)[] };

export interface ProductDetailState {
  /** No product has been asked for yet. */
  initComponent: boolean;
  dataDetail: ProductStock | null;
  errorDetail: OutcomeRecord | null;
  isLoadding: boolean;
  data: ProductStock | null;
  disCount: readonly ColoredDiscount[];
  /** How the last count was saved. */
  error?: OutcomeRecord;
}

/** A whole field, or with a path one value inside it. */
export type ProductDetailChange =
  | (FieldChange<ProductDetailState> & { path?: undefined })
  | { key: keyof ProductDetailState; path: Path; value: unknown };
