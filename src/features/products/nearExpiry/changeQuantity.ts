import { agrees } from '@/data/once/agrees';
import { changeOnce } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';

import { nearDateNews } from './nearDateNews';
import { saveNearDate, writtenThisMonth, type NearDateItem } from './nearDateItems';

async function findWritten(store_id: number, { db_id, productVariant }: NearDateItem) {
  const [found] = await findListed(
    (place) => writtenThisMonth(store_id, productVariant?.sku, place),
    (written) => written.db_id ?? 0,
    [db_id ?? 0],
  );
  return found;
}

interface Correction {
  quantity: number;
  /** The record's own, or the one that it lacked. */
  expired_date: string;
}

/** Corrects what was written down. */
export const changeQuantity = (store_id: number, seen: NearDateItem, correction: Correction) =>
  changeOnce<NearDateItem, NearDateItem>({
    name: `quantity of near-date record ${seen.db_id}`,
    content: correction,
    look: () => findWritten(store_id, seen),
    seen,
    watch: ({ quantity: written, expired_date, batch_number }) => [written, expired_date, batch_number],
    movedOn: (now) =>
      now.quantity === seen.quantity
        ? undefined
        : `Số lượng vừa được đổi thành ${now.quantity}. Nếu vẫn muốn sửa theo số của bạn, chạm "Cập nhật" lần nữa.`,
    isDone: (now) =>
      now.quantity === correction.quantity && agrees(now.expired_date, correction.expired_date),
    send: ({ db_id, productVariant, batch_number }) =>
      saveNearDate({
        ...correction,
        store_id,
        product_variant_id: productVariant?.db_id ?? 0,
        id: db_id,
        batch_number,
      }),
    news: nearDateNews,
  });
