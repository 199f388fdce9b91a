import dayjs from 'dayjs';

import type { StoreRecord } from '@/store/user/Employee';

import { getListTF, getListTFComing } from '../kinds/mainTransfers';
import type { SoughtProduct } from '../TransferOrder';
import { HistoryTab } from './HistoryTab';
import { IncomingTab } from './IncomingTab';
import type { TransferTab } from './TransferTab';

const [INCOMING_DAYS, HISTORY_DAYS] = [7, 4];

/** The main service's orders of a store, or of those only the ones that carry a product. */
export function mainTabs(
  { db_id: store_id }: StoreRecord,
  onOpen: TransferTab['onOpen'],
  product?: SoughtProduct,
) {
  const sku = product?.erp_sku;
  const tab = {
    of: `${store_id} ${sku ?? ''}`,
    placeOf: ({ from }: { from?: string | null }) => from,
    onOpen,
  };
  const between = (first: dayjs.Dayjs, last: dayjs.Dayjs) => ({
    store_id,
    date_greater_than_equal: first.format(),
    date_less_than_equal: last.format(),
    sku,
  });

  const loadIncoming = async () => {
    const now = dayjs();
    const orders = await getListTFComing(
      between(now.subtract(INCOMING_DAYS, 'day'), now.add(INCOMING_DAYS, 'day')),
    );
    // The service names the latest one last.
    return orders.toReversed();
  };
  const loadHistory = () =>
    getListTF(
      between(
        dayjs()
          .startOf('day')
          .subtract(HISTORY_DAYS - 1, 'day'),
        dayjs(),
      ),
    );

  return [
    { title: 'Đang đến', content: <IncomingTab {...tab} load={loadIncoming} /> },
    { title: 'Lịch sử', content: <HistoryTab {...tab} load={loadHistory} days={HISTORY_DAYS} /> },
  ];
}
