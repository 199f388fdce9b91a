/** A store takes some of what the buyers agree to, or nothing where they agree to nothing. */
export const isValidQuantity = (store: number, buyer: number) => store <= buyer && (store > 0 || buyer <= 0);

/** What is wrong with a typed quantity. */
export function quantityError(typed: string, buyer: number): string | undefined {
  if (!typed) return 'Bạn chưa nhập số lượng';
  return isValidQuantity(Number(typed), buyer) ? undefined : 'Số lượng không hợp lệ';
}
