import { useRef } from 'react';

import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import { useRoute } from '@/navigation/useRoute';

import { saveNearDate, writtenThisMonth, type NearDateItem, type NearDateRecord } from './nearDateItems';

const WRITTEN_BEFORE =
  'Hàng cận date đã được lưu ở lần gửi trước, nên không có những gì bạn vừa sửa. Bấm "Hoàn tất" lần nữa nếu bạn muốn ghi thêm.';

const says = (item: NearDateItem, record: NearDateRecord | undefined) =>
  item.productVariant?.db_id === record?.product_variant_id &&
  item.quantity === record?.quantity &&
  (item.batch_number ?? '') === (record?.batch_number ?? '');

/** Writes down the stock of one form. However often that is sent, one record comes of it, until it has worked. */
export function useNearDateRecord(sku: string | null | undefined) {
  const { routeKey } = useRoute();
  /** The newest record before this one: the phone's clock may be wrong, the order of the ids is not. */
  const newestBefore = useRef<number>(null);
  const sent = useRef<NearDateRecord>(undefined);

  return async function write(record: NearDateRecord) {
    const findWritten = () => writtenThisMonth(record.store_id, sku);
    newestBefore.current ??= Math.max(0, ...(await findWritten()).map(({ db_id }) => db_id ?? 0));
    const before = newestBefore.current;
    await sendOnce({
      name: `near-date stock of ${routeKey} after ${before}`,
      send: () => {
        sent.current = record;
        return saveNearDate(record);
      },
      findDone: async () =>
        (await findWritten()).find((item) => (item.db_id ?? 0) > before && says(item, sent.current)),
    });
    newestBefore.current = null;
    if (JSON.stringify(sent.current) !== JSON.stringify(record)) throw new ServiceError(WRITTEN_BEFORE);
  };
}
