import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { GiftExchangeDetailScreenQuery } from '@/__generated__/GiftExchangeDetailScreenQuery.graphql';
import type { MarketingCustomerStampQuery } from '@/__generated__/MarketingCustomerStampQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { LoadState } from '@/components/states/LoadState';
import { runOperation } from '@/data/graphql/runOperation';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import type { RowOf } from '@/store/kit/RowOf';
import { givenRows } from '@/store/lists/givenRows';

import { customerStampQuery, type CustomerStamp } from '../CustomerStamp';
import { GiftItemRow } from '../GiftItemRow';
import { GiftSection, StampCard } from '../StampCard';
import { StampFigures } from '../StampFigures';
import { useGiftExchange } from './useGiftExchange';

const query = graphql`
  query GiftExchangeDetailScreenQuery($limit: Int, $page: Int) {
    marketingStampGift(limit: $limit, page: $page) {
      id
      db_id
      name
      stamp
      image
    }
  }
`;

export interface GiftExchangeParams {
  marketingCustomerStamp: CustomerStamp;
  /** Called after every gift, and where there may have been one. */
  onRefreshSearch?: () => void;
}

const MOST_EXCHANGES = 3;

const withExchange = (customer: CustomerStamp, stamp: number): CustomerStamp => ({
  ...customer,
  stamp: customer.stamp - stamp,
  used_stamp: customer.used_stamp + stamp,
  exchange_quantity: customer.exchange_quantity + 1,
});

/** Exchanges a customer's stamps for a gift. */
export function GiftExchangeDetailScreen() {
  const { params } = useRoute<'GiftExchangeDetailScreen'>();
  const [customer, setCustomer] = useState(params.marketingCustomerStamp);
  const [gift, setGift] = useState<RowOf<GiftExchangeDetailScreenQuery, 'marketingStampGift'> | null>(null);
  const gifts = useGraphQuery<GiftExchangeDetailScreenQuery>(query, { limit: 20, page: 1 }, { force: true });

  /** In silence: the figures of before are better than none, or than those that a further gift has overtaken. */
  const renewFigures = () =>
    void runOperation<MarketingCustomerStampQuery>(customerStampQuery, { id: customer.user?.db_id }).then(
      ({ marketingCustomerStamp: now }) =>
        setCustomer((held) => (now && now.used_stamp >= held.used_stamp ? now : held)),
      () => {},
    );
  useReturn(renewFigures);

  const exchange = useGiftExchange({
    customer,
    gift,
    onExchanged: ({ stamp, earlier }) => {
      if (!earlier && stamp != null) setCustomer(withExchange(customer, stamp));
      // The customer may have got stamps, or another gift, since they were found.
      renewFigures();
      params.onRefreshSearch?.();
    },
    onFailed() {
      renewFigures();
      params.onRefreshSearch?.();
    },
  });

  return (
    <BarFrame title="Thông tin đổi quà">
      <ScrollBody>
        <StampCard user={customer.user}>
          <StampFigures stamps={customer} />
        </StampCard>
        <Card>
          <GiftSection title="Danh sách quà đổi">
            <LoadState {...gifts} />
            {givenRows(gifts.data?.marketingStampGift).map((offered) => (
              <GiftItemRow
                key={offered.db_id}
                gift={offered}
                isTicked={offered.db_id === gift?.db_id}
                onPress={() => setGift(offered)}
              />
            ))}
          </GiftSection>
        </Card>
      </ScrollBody>
      {customer.exchange_quantity < MOST_EXCHANGES ? (
        <FootBar>
          <Button text="Đổi quà" onPress={exchange.start} />
        </FootBar>
      ) : null}
      {exchange.dialog}
    </BarFrame>
  );
}
