import type { ReactNode } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { MissingStore } from '@/components/stores/MissingStore';
import { TabView } from '@/components/tabs/TabView';
import { Colors } from '@/config/theme/Colors';
import { GUIDE_TF_TRACKING } from '@/features/help/shared/guides/GUIDE_TF_TRACKING';
import { useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

interface Props {
  title?: string | null;
  /** Opens the scanner that finds an order. */
  onScan?: () => void;
  tabsOf: (store: StoreRecord) => readonly { title: string; content: ReactNode }[];
}

/** The transfer orders of the store that the employee works in. */
export function TransferTabs({ title, onScan, tabsOf }: Props) {
  const store = useAppSelector((state) => state.user.store);
  return (
    <BarFrame
      title={title ?? ''}
      guide={GUIDE_TF_TRACKING}
      rightView={
        onScan ? (
          <IconButton
            materialIcon="barcode-scan"
            label="Quét mã TF"
            size={26}
            color={Colors.white}
            onPress={onScan}
          />
        ) : null
      }
    >
      {store ? <TabView key={store.db_id} tabs={tabsOf(store)} /> : <MissingStore />}
    </BarFrame>
  );
}
