import dayjs from 'dayjs';

import { TRANSFER_DAYS } from '@/config/settings';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { ListTransferOrdersApi, ownTransfers, transferLists } from '../kinds/ownTransfers';
import type { TransferOrder } from '../TransferOrder';
import { fromTo } from './fromTo';
import { HistoryTab } from './HistoryTab';
import { IncomingTab } from './IncomingTab';
import { OutgoingTab } from './OutgoingTab';
import { TransferTabs } from './TransferTabs';

const HISTORY_DAYS = 7;

/** So many days with today as the last one; the service reads both as midnight. */
const lastDays = (days: number) => ({
  date_gte: dayjs()
    .subtract(days - 1, 'day')
    .format('YYYY-MM-DD'),
  date_lte: dayjs().add(1, 'day').format('YYYY-MM-DD'),
});

/** The same orders at a service of their own, which also keeps photos of what leaves the store. */
export function ListTFTrackingNewScreen() {
  const dispatch = useAppDispatch();
  const onOpen = (item: TransferOrder) => dispatch(ownTransfers.opens.detail({ item }));

  function tabsOf({ db_id, code: knownCode }: StoreRecord) {
    const code = knownCode ?? '';
    const tab = { of: db_id, placeOf: fromTo, onOpen };
    const loadIncoming = () =>
      ListTransferOrdersApi({
        store_code: code,
        ...lastDays(TRANSFER_DAYS),
        type: transferLists.incoming,
      });
    const loadOutgoing = (id: string) =>
      ListTransferOrdersApi({
        id,
        from_store: code,
        ...lastDays(TRANSFER_DAYS),
        type: transferLists.outgoing,
      });
    const loadHistory = () =>
      ListTransferOrdersApi({ store_code: code, ...lastDays(HISTORY_DAYS), type: transferLists.history });
    return [
      { title: 'Đang đến', content: <IncomingTab {...tab} load={loadIncoming} /> },
      { title: 'Đang đi', content: <OutgoingTab {...tab} load={loadOutgoing} /> },
      { title: 'Lịch sử', content: <HistoryTab {...tab} load={loadHistory} days={HISTORY_DAYS} /> },
    ];
  }

  return (
    <TransferTabs
      title="TF Tracking"
      onScan={() => dispatch(actions.navSearchTFByScanNew())}
      tabsOf={tabsOf}
    />
  );
}
