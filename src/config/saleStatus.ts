export const ON_SALE = 0;
export const SOLD_OUT = 1;

/** How a product stands at a competitor's. Only what is sold out may be without a price. */
export const STATUS_SET_PRICE = [
  { value: ON_SALE, label: 'Đang bán' },
  { value: SOLD_OUT, label: 'Hết hàng' },
] as const;
