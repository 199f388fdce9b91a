type Quantity = number | null | undefined;

/**
 * A store takes some of what the buyers agree to, or nothing where they agree to nothing. Where they haven't said, the
 * service judges.
 */
export const isValidQuantity = (store: number, buyer: Quantity) =>
  buyer == null || (store <= buyer && (store > 0 || buyer <= 0));

/** What is wrong with a typed quantity. */
export function quantityError(typed: string, buyer: Quantity): string | undefined {
  if (!typed) return 'Bạn chưa nhập số lượng';
  return isValidQuantity(Number(typed), buyer) ? undefined : 'Số lượng không hợp lệ';
}
