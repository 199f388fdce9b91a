import type { ListedProduct } from '../shared/ProductRow';

interface BasketUnit {
  readonly db_id: number;
  readonly unit?: string | null;
}

/** A product that was found by its code or its name. */
export interface BasketProduct extends ListedProduct {
  readonly db_id: number;
  readonly productVariants?: readonly BasketUnit[] | null;
}

export interface BasketLine {
  product: BasketProduct;
  /** The chosen unit; none for a product without units. */
  product_variant_id: number | null;
  quantity: number;
}

export type Basket = readonly BasketLine[];

/** What is in the basket already stays as it is. */
export const withProduct = (basket: Basket, product: BasketProduct): Basket =>
  basket.some((line) => line.product.db_id === product.db_id)
    ? basket
    : [...basket, { product, product_variant_id: product.productVariants?.[0]?.db_id ?? null, quantity: 1 }];

export const withChange = (basket: Basket, changed: BasketLine, changes: Partial<BasketLine>): Basket =>
  basket.map((line) => (line.product.db_id === changed.product.db_id ? { ...line, ...changes } : line));

export const withoutLine = (basket: Basket, removed: BasketLine): Basket =>
  basket.filter((line) => line.product.db_id !== removed.product.db_id);
