import { PosmRequestForm } from '@/features/tickets/shared/ofKinds/PosmRequestForm';
import { useRoute } from '@/navigation/useRoute';

import type { PosmScanRecord } from './PosmScanRecord';

export interface PlaceRequestParams {
  posm: PosmScanRecord;
}

export function CreateMaintainRequestScreen() {
  const { posm } = useRoute<'CREATE_MAINTAIN_REQUEST_CREEN'>().params;
  return <PosmRequestForm position={posm.Position.name} />;
}
