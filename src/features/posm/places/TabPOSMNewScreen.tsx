import { useState } from 'react';

import { useEdits } from '@/components/utils/useEdits';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import type { UploadFile } from '@/platform/UploadFile';

import { PlaceTabs } from '../scan/PlaceTabs';
import { useScannedPlace } from '../scan/useScannedPlace';
import { findPlace } from './findPlace';
import { ImageslPOSMNewScreen } from './ImageslPOSMNewScreen';
import { formOf } from './PositionForm';
import { PositionPOSMNewScreen } from './PositionPOSMNewScreen';
import type { PosmScanRecord } from './PosmScanRecord';
import { RealImagePOSMNewScreen } from './RealImagePOSMNewScreen';

export interface ScannedPlaceParams {
  posm: PosmScanRecord;
  /** The code by which it was found. */
  code: string;
  /** The tab to open first. */
  index: number;
}

/** A place for advertising material: its size, its campaign, and photos of what hangs there. */
export function TabPOSMNewScreen() {
  const { posm, code, index } = useRoute<'TAB_POSM_NEW_SCREEN'>().params;
  const scanned = useScannedPlace(posm, code, findPlace);
  const edits = useEdits(formOf(scanned.place.Position));
  const [unsent, setUnsent] = useState<readonly UploadFile[]>([]);
  useConfirmLeave(unsent.length > 0 || edits.isEdited);

  const position = {
    title: 'Vị trí POSM',
    content: <PositionPOSMNewScreen {...scanned} edits={edits} />,
  };
  const ofCampaign = [
    { title: 'Hình POSM', content: <ImageslPOSMNewScreen campaign={scanned.place.Campaign} /> },
    {
      title: 'Ảnh thực tế',
      content: <RealImagePOSMNewScreen {...scanned} code={code} unsent={unsent} setUnsent={setUnsent} />,
    },
  ];
  // No tab comes or goes while the screen is open: somebody may be typing in one.
  return (
    <PlaceTabs
      retry={scanned.retry}
      startsAt={index}
      isSwiped={false}
      tabs={[position, ...(posm.Campaign ? ofCampaign : [])]}
    />
  );
}
