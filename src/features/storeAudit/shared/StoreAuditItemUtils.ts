import type { AuditProduct } from './findAuditProduct';

/** How many of one unit were counted. */
export interface UnitLine {
  readonly product_variant_id?: number | null;
  readonly count_stock_quantity?: number | null;
  readonly productVariant?: { readonly unit?: string | null } | null;
}

export type ProductToCount = AuditProduct & { readonly storeAuditItemUnits: readonly UnitLine[] };

const uncounted = ({ productVariants }: AuditProduct): UnitLine[] =>
  (productVariants ?? []).map((productVariant) => ({
    product_variant_id: productVariant.db_id,
    count_stock_quantity: 0,
    productVariant,
  }));

/** Prepares a product for a count. */
export const StoreAuditItemUtils = {
  /** Whoever counts begins at 0, whatever was counted before. */
  mapProductVariantWithQualityIsZero: (product: AuditProduct): ProductToCount => ({
    ...product,
    storeAuditItemUnits: uncounted(product),
  }),

  /** Whoever checks a count begins with it. */
  mapProductVariantAndStoreAuditItem(product: AuditProduct): ProductToCount {
    const counted = product.lastResult?.storeAuditItemUnits ?? [];
    const isCounted = (line: UnitLine) =>
      counted.some(({ product_variant_id }) => product_variant_id === line.product_variant_id);
    return {
      ...product,
      storeAuditItemUnits: [...counted, ...uncounted(product).filter((line) => !isCounted(line))],
    };
  },
};
