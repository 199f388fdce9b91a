import type { FoundProduct, FoundUnit } from '@/features/products/shared/findProduct';

/** One line of an out-of-stock report. */
export interface MissingProduct {
  product: FoundProduct;
  unit: FoundUnit;
  description: string;
}
