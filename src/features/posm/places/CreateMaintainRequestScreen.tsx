import { PosmRequestForm } from '@/features/tickets/shared/ofKinds/PosmRequestForm';
import { useRoute } from '@/navigation/useRoute';
import type { StoreRecord } from '@/store/user/Employee';

import type { PosmScanRecord } from './PosmScanRecord';

export interface PlaceRequestParams {
  posm: PosmScanRecord;
  /** Whose place it is. */
  store?: StoreRecord | null;
}

export function CreateMaintainRequestScreen() {
  const { posm, store } = useRoute<'CREATE_MAINTAIN_REQUEST_CREEN'>().params;
  return <PosmRequestForm position={posm.Position.name} store={store} />;
}
