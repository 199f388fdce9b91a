import { useState } from 'react';

import type { GiftExchangeTabScreenHistoryQuery } from '@/__generated__/GiftExchangeTabScreenHistoryQuery.graphql';
import { BarFrame } from '@/components/frame/BarFrame';
import { useListSearch } from '@/components/lists/useListSearch';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { TabView } from '@/components/tabs/TabView';
import { GUIDE_STAMPS_TO_GIFS } from '@/features/help/shared/guides/GUIDE_STAMPS_TO_GIFS';

import { EXCHANGES_A_PAGE, exchangesQuery } from '../exchangesQuery';
import { GiftExchangeHistoryList } from './GiftExchangeHistoryList';
import { GiftExchangeQRCodeView } from './GiftExchangeQRCodeView';

/** Where a customer's stamps are exchanged for a gift, and what customers got before. */
export function GiftExchangeTabScreen() {
  const [tab, setTab] = useState(0);
  const search = useListSearch();
  const exchanges = usePagedQuery<GiftExchangeTabScreenHistoryQuery>(
    exchangesQuery,
    { phone: search.text },
    { limit: EXCHANGES_A_PAGE },
  );
  return (
    <BarFrame title="Tem đổi quà" guide={GUIDE_STAMPS_TO_GIFS}>
      <TabView
        onOpen={setTab}
        tabs={[
          {
            title: 'Quét mã QR',
            // The camera rests while the other tab is open.
            content: tab === 0 ? <GiftExchangeQRCodeView onExchanged={exchanges.refresh} /> : null,
          },
          {
            title: 'Danh sách đổi quà',
            content: <GiftExchangeHistoryList exchanges={exchanges} search={search} />,
          },
        ]}
      />
    </BarFrame>
  );
}
