import type { MarketingCustomerStampQuery } from '@/__generated__/MarketingCustomerStampQuery.graphql';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { LoadState } from '@/components/states/LoadState';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';

import { customerStampQuery } from './CustomerStamp';
import type { StampExchange } from './exchangesQuery';
import { GiftItemRow } from './GiftItemRow';
import { GiftSection, StampCard } from './StampCard';
import { StampFigures } from './StampFigures';

export interface ExchangeParams {
  item: StampExchange;
}

/** A gift that a customer got, and the stamps that the customer has today. */
export function GiftHistoryDetailScreen() {
  const { user, user_id, marketingStampGift: gift } = useRoute<'GiftHistoryDetailScreen'>().params.item;
  const stamps = useGraphQuery<MarketingCustomerStampQuery>(
    customerStampQuery,
    { id: user_id },
    { force: true },
  );
  useReturn(stamps.reload);
  return (
    <BarFrame title="Thông tin đổi quà">
      <ScrollBody>
        <StampCard user={user}>
          <LoadState {...stamps} />
          {stamps.data ? <StampFigures stamps={stamps.data.marketingCustomerStamp} /> : null}
        </StampCard>
        {gift ? (
          <Card>
            <GiftSection title="Quà đã nhận">
              <GiftItemRow gift={gift} />
            </GiftSection>
          </Card>
        ) : null}
      </ScrollBody>
    </BarFrame>
  );
}
