import type { FoundProduct } from '@/features/products/shared/findProduct';

/** A product of the chain whose price is looked up at a competitor's. */
export interface SurveyProduct extends Pick<FoundProduct, 'name' | 'erp_sku' | 'images'> {
  readonly productVariants?:
    | readonly Pick<NonNullable<FoundProduct['productVariants']>[number], 'unit' | 'unit_code' | 'price'>[]
    | null;
}

export interface SurveyProductParams {
  /** Gets the product. The list is on top again by then. */
  onSelectProduct: (product: SurveyProduct) => void;
}
