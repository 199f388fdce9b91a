import { ServiceError } from '@/data/ServiceError';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useAppSelector } from '@/store/hooks';

import { saveNearDate, writtenThisMonth, type NearDateItem, type NearDateRecord } from './nearDateItems';

/** Writes down the stock of one form. However often that is sent, one record comes of it, until it has worked. */
export function useNearDateRecord(sku: string | null | undefined) {
  const store = useAppSelector((state) => state.user.store);
  return useCreateOnce<NearDateRecord, NearDateItem>({
    name: 'near-date stock',
    what: 'bản ghi',
    idOf: ({ db_id }) => db_id ?? 0,
    loadPage: (place) => writtenThisMonth(store?.db_id, sku, place),
    isOwn: ({ productVariant, quantity, batch_number }, record) =>
      productVariant?.db_id === record.product_variant_id &&
      quantity === record.quantity &&
      (batch_number ?? '') === (record.batch_number ?? ''),
    async send(record) {
      const written = await saveNearDate(record);
      if (!written) throw new ServiceError();
      return written;
    },
  });
}
