import { joinKnown } from '@/components/utils/joinKnown';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { dateText } from '@/components/utils/dateText';

import { PictureBox } from '../shared/PictureBox';
import { FactsCard } from './FactsCard';
import type { CodedPosition } from './findCodedPlace';

/** The tab "Ảnh thực tế": the material as it was photographed when it was put up. */
export function RealImagePOSMScreen({ marketingPOSMTracking: tracking }: CodedPosition) {
  const user = tracking?.user;
  return (
    <ScrollBody>
      <PictureBox images={tracking?.images} emptyText="Không có hình ảnh" />
      <FactsCard
        title="Thông tin chi tiết"
        facts={[
          ['Employee :', user && joinKnown([user.employee_id, user.name])],
          ['Add POSM:', dateText(tracking?.created_at, 'DD-MM-YYYY')],
        ]}
      />
    </ScrollBody>
  );
}
