import { useRealStore } from '@/components/stores/useRealStore';
import { agrees } from '@/data/once/agrees';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import type { StoreRecord } from '@/store/user/Employee';

import { nearDateNews } from './nearDateNews';
import { saveNearDate, writtenThisMonth, type NearDateItem, type NearDateRecord } from './nearDateItems';

/** Writes down the stock of one form. However often that is sent, one record comes of it, until it has worked. */
export function useNearDateRecord(sku: string | null | undefined, storeOfShelf: StoreRecord | null) {
  const ownStore = useRealStore();
  const store = storeOfShelf ?? ownStore;
  return useCreateOnce<NearDateRecord, NearDateItem>({
    name: 'near-date stock',
    what: 'bản ghi',
    idOf: ({ db_id }) => db_id ?? 0,
    loadPage: (place) => writtenThisMonth(store?.db_id, sku, place),
    isOwn: (written, { product_variant_id, quantity, batch_number, expired_date }) =>
      agrees(written, {
        productVariant: { db_id: product_variant_id },
        quantity,
        batch_number,
        expired_date,
      }),
    send: saveNearDate,
    news: nearDateNews,
  });
}
