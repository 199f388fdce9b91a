import type { StoreRecord } from '@/store/user/Employee';

import type { AuditProduct } from './findAuditProduct';

/** How many of one unit were counted. */
export interface UnitLine {
  readonly product_variant_id?: number | null;
  readonly count_stock_quantity?: number | null;
  readonly productVariant?: { readonly unit?: string | null } | null;
}

/** A product of the audit that runs in `store`, which stays its store wherever the phone is taken. */
export type ProductOfStore = AuditProduct & { readonly store: StoreRecord };

export type ProductToCount = ProductOfStore & { readonly storeAuditItemUnits: readonly UnitLine[] };

const uncounted = ({ productVariants }: AuditProduct): UnitLine[] =>
  (productVariants ?? []).map((productVariant) => ({
    product_variant_id: productVariant.db_id,
    count_stock_quantity: 0,
    productVariant,
  }));

/** Prepares a product for a count. */
export const StoreAuditItemUtils = {
  /** Whoever counts begins at 0, whatever was counted before. */
  mapProductVariantWithQualityIsZero: (product: ProductOfStore): ProductToCount => ({
    ...product,
    storeAuditItemUnits: uncounted(product),
  }),

  /** Whoever checks a count begins with it. */
  mapProductVariantAndStoreAuditItem(product: ProductOfStore): ProductToCount {
    const counted = product.lastResult?.storeAuditItemUnits ?? [];
    const isCounted = (line: UnitLine) =>
      counted.some(({ product_variant_id }) => product_variant_id === line.product_variant_id);
    return {
      ...product,
      storeAuditItemUnits: [...counted, ...uncounted(product).filter((line) => !isCounted(line))],
    };
  },
};
