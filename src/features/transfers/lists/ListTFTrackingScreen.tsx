import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { mainTransfers } from '../kinds/mainTransfers';
import { mainTabs } from './mainTabs';
import { TransferTabs } from './TransferTabs';

/** What is on its way to the store, and what came and went in the last days. */
export function ListTFTrackingScreen() {
  const dispatch = useAppDispatch();
  return (
    <TransferTabs
      title="TF Tracking"
      onScan={() => dispatch(actions.navSearchTFByScan())}
      tabsOf={(store) => mainTabs(store, (item) => dispatch(mainTransfers.opens.detail({ item })))}
    />
  );
}
