import { ServiceError } from '@/data/ServiceError';

import { saveNearDate, writtenThisMonth, type NearDateItem } from './nearDateItems';

/** A colleague has changed the quantity since it was shown. */
export class QuantityMovedOn extends ServiceError {
  constructor(readonly quantity: number) {
    super(
      `Số lượng vừa được đổi thành ${quantity}. Nếu vẫn muốn sửa theo số của bạn, chạm "Cập nhật" lần nữa.`,
    );
  }
}

/** Corrects what was written down, unless somebody has done so since. */
export async function changeQuantity(store_id: number, item: NearDateItem, quantity: number) {
  const { db_id, productVariant, expired_date, batch_number } = item;
  const written = await writtenThisMonth(store_id, productVariant?.sku);
  const now = written.find((other) => other.db_id === db_id)?.quantity;
  // An earlier try has worked, though its answer got lost.
  if (now === quantity) return;
  if (now != null && now !== item.quantity) throw new QuantityMovedOn(now);
  await saveNearDate({
    store_id,
    product_variant_id: productVariant?.db_id ?? 0,
    quantity,
    expired_date: expired_date ?? '',
    id: db_id,
    batch_number,
  });
}
