import { useState } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { TabBar } from '@/components/tabs/TabBar';
import { GUIDE_DATE_EXPITY } from '@/features/help/shared/guides/GUIDE_DATE_EXPITY';
import { useThisYear } from '@/platform/useToday';

import { NearExpiryHistory } from './NearExpiryHistory';
import { NearExpiryScanner } from './NearExpiryScanner';

const [SCAN, HISTORY] = [0, 1];

/** Stock that expires soon: what is on the shelf now, and what was written down before. */
export function NearExpiryScreen() {
  const [tab, setTab] = useState(SCAN);
  const year = useThisYear();
  return (
    <BarFrame title="Expired Date Scanning" guide={GUIDE_DATE_EXPITY}>
      <TabBar titles={['Quét Barcode', 'Danh sách đã quét']} value={tab} onChange={setTab} />
      {tab === HISTORY ? <NearExpiryHistory key={year} onScan={() => setTab(SCAN)} /> : <NearExpiryScanner />}
    </BarFrame>
  );
}
