import { formatMoney } from '@/components/utils/numbers';

import type { ProductResearch } from '../ProductResearch';

type Amount = ProductResearch['competitor_price'];

/** Nothing where the amount is missing or 0. */
export const amountText = (amount: Amount) => (Number(amount) ? formatMoney(amount) : null);

/** What the competitor asks for: the discount price first. */
export function priceText({
  competitor_price,
  competitor_discount_price,
}: Pick<ProductResearch, 'competitor_price' | 'competitor_discount_price'>) {
  const price = amountText(competitor_price);
  const discount = amountText(competitor_discount_price);
  if (price && discount) return `${discount} - ${price}`;
  if (discount) return `Giá giảm giá: ${discount}`;
  return price ?? 'Không có giá';
}
