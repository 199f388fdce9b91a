import { useState } from 'react';
import { View } from 'react-native';

import { ScrollBody } from '@/components/frame/ScrollBody';
import { EmptyView } from '@/components/states/EmptyView';

import { PictureBox } from '../shared/PictureBox';
import type { ScannedPlace } from '../scan/useScannedPlace';
import { FactsCard, factsOf } from './FactsCard';
import { materialOf, type CodedPlace } from './findCodedPlace';
import { PositionActs } from './PositionActs';

/** The tab "Hình POSM": the material that is meant for a place. It stays in sight when it was taken down. */
export function ImageslPOSMScreen(scanned: ScannedPlace<CodedPlace>) {
  const { position } = scanned.place;
  const [first] = useState(materialOf(position));
  const material = materialOf(position) ?? first;
  if (!material) return <EmptyView text="Hiện không có hình nào" />;
  const [name, ...facts] = factsOf(material);
  return (
    <View style={{ flex: 1 }}>
      <ScrollBody>
        <PictureBox
          images={material.images?.length ? material.images : position.images}
          emptyText="Không có hình ảnh"
        />
        <FactsCard
          title="Thông tin chi tiết"
          facts={[
            ['Mã QR code :', position.code],
            name!,
            ['Trạng thái QR code:', position.status],
            ['Trạng thái POSM:', position.posm_status],
            ...facts,
          ]}
        />
      </ScrollBody>
      <PositionActs {...scanned} />
    </View>
  );
}
