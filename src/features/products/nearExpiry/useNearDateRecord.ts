import { isSame } from '@/data/once/isSame';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useAppSelector } from '@/store/hooks';

import { nearDateNews } from './nearDateNews';
import { saveNearDate, writtenThisMonth, type NearDateItem, type NearDateRecord } from './nearDateItems';

/** Writes down the stock of one form. However often that is sent, one record comes of it, until it has worked. */
export function useNearDateRecord(sku: string | null | undefined) {
  const store = useAppSelector((state) => state.user.store);
  return useCreateOnce<NearDateRecord, NearDateItem>({
    name: 'near-date stock',
    what: 'bản ghi',
    idOf: ({ db_id }) => db_id ?? 0,
    loadPage: (place) => writtenThisMonth(store?.db_id, sku, place),
    isOwn: ({ productVariant, ...written }, { product_variant_id, quantity, batch_number, expired_date }) =>
      productVariant?.db_id === product_variant_id &&
      isSame(written, { quantity, batch_number, expired_date }),
    send: saveNearDate,
    news: nearDateNews,
  });
}
