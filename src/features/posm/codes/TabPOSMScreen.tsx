import { useRoute } from '@/navigation/useRoute';

import { PlaceTabs } from '../scan/PlaceTabs';
import { useScannedPlace } from '../scan/useScannedPlace';
import { findCodedPlace, type CodedPlace } from './findCodedPlace';
import { ImageslPOSMScreen } from './ImageslPOSMScreen';
import { PositionPOSMScreen } from './PositionPOSMScreen';
import { RealImagePOSMScreen } from './RealImagePOSMScreen';

export interface CodedPlaceParams {
  marketingPOSMQRCode: CodedPlace;
  /** The code by which it was found. */
  code: string;
  /** The tab to open first. */
  index: number;
}

/** A place of the main service: its code on the wall, its material, and the photos of that. */
export function TabPOSMScreen() {
  const { marketingPOSMQRCode, code, index } = useRoute<'TAB_POSM_SCREEN'>().params;
  const scanned = useScannedPlace(marketingPOSMQRCode, code, findCodedPlace);
  return (
    <PlaceTabs
      startsAt={index}
      retry={scanned.retry}
      tabs={[
        { title: 'Vị trí POSM', content: <PositionPOSMScreen {...scanned} /> },
        { title: 'Hình POSM', content: <ImageslPOSMScreen {...scanned} /> },
        { title: 'Ảnh thực tế', content: <RealImagePOSMScreen {...scanned.place.position} /> },
      ]}
    />
  );
}
