import { useState } from 'react';

import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useAppSelector } from '@/store/hooks';
import type { ChecksumState } from '@/store/stockCount/ChecksumState';
import type { StoreRecord } from '@/store/user/Employee';

export interface CountPlace {
  store: StoreRecord | null;
  /** The period that runs there. */
  period: ChecksumState['currentInventory'];
}

/** Where a product is counted: where its screen was opened, though the phone may be in another store by then. */
export function useCountPlace(): CountPlace {
  const store = useOpenedStore();
  const current = useAppSelector(({ checksum }) => checksum.currentInventory);
  const [period] = useState(current);
  return { store, period };
}
