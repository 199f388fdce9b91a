import { IconText } from '@/components/details/IconText';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { EmptyView } from '@/components/states/EmptyView';
import { useRoute } from '@/navigation/useRoute';

import { SlipPartCard } from '../shared/SlipPartCard';
import { partsOf, type Slip } from '../shared/slipQueries';

export interface SlipStoresParams {
  /** The slip as its list has it. */
  parentExport?: Slip;
}

/** What a slip brings to each store. */
export function ExportChildScreen() {
  const { parentExport: slip } = useRoute<'ExportChildScreen'>().params;
  const parts = slip ? partsOf(slip) : [];
  return (
    <BarFrame title={slip?.code ?? ''}>
      <ScrollBody>
        {parts.length === 0 ? <EmptyView icon="truck-outline" text="Phiếu này chưa có cửa hàng nào" /> : null}
        {parts.map((part) => (
          <SlipPartCard key={part.db_id} code={part.store?.code} part={part}>
            <IconText
              materialIcon="map-marker-outline"
              text={[part.store?.name, part.store?.province, part.store?.district].filter(Boolean).join(',')}
              numberOfLines={2}
            />
          </SlipPartCard>
        ))}
      </ScrollBody>
    </BarFrame>
  );
}
