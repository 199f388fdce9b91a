import { View } from 'react-native';

import { ScrollBody } from '@/components/frame/ScrollBody';

import { PictureBox } from '../shared/PictureBox';
import type { ScannedPlace } from '../scan/useScannedPlace';
import { FactsCard, factsOf } from './FactsCard';
import type { CodedPlace } from './findCodedPlace';
import { PositionActs } from './PositionActs';

/** The tab "Vị trí POSM": a place, and the material that hangs there. */
export function PositionPOSMScreen(scanned: ScannedPlace<CodedPlace>) {
  const { position } = scanned.place;
  const { marketingPOSM } = position;
  return (
    <View style={{ flex: 1 }}>
      <ScrollBody>
        <PictureBox images={position.images} emptyText="Bạn có thể dán bất kỳ vị trí nào" />
        <FactsCard
          title="Thông tin chi tiết"
          facts={[
            ['Mã:', position.vn_position_code || position.code],
            ['QRCode:', position.status],
            ['POSM:', position.latestMarketingPOSM ? 'Chưa dán' : position.posm_status],
            ['Chiều dài:', position.width],
            ['Chiều cao:', position.height],
            ['Mô tả:', position.description],
            ['Quy cách:', position.position_description],
          ]}
        />
        {marketingPOSM ? (
          <>
            <PictureBox images={marketingPOSM.images} emptyText="Không có hình ảnh" />
            <FactsCard title="Thông tin hình đã dán" facts={factsOf(marketingPOSM)} />
          </>
        ) : null}
      </ScrollBody>
      <PositionActs {...scanned} hasCode />
    </View>
  );
}
