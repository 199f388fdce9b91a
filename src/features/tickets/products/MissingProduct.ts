import type { FoundProduct, ProductUnit } from './findProduct';

/** One line of an out-of-stock report. */
export interface MissingProduct {
  product: FoundProduct;
  unit: ProductUnit;
  description: string;
}
