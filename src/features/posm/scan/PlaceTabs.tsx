import { useState, type ReactNode } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { TabView } from '@/components/tabs/TabView';

interface Props {
  tabs: readonly { title: string; content: ReactNode }[];
  startsAt: number;
  isSwiped?: boolean;
  /** Looks at the place again, where that has failed. */
  retry?: () => void;
}

/** The tabs of a scanned place, under the title of the open one. */
export function PlaceTabs({ tabs, startsAt, isSwiped, retry }: Props) {
  const [page, setPage] = useState(Math.min(startsAt, tabs.length - 1));
  return (
    <BarFrame title={tabs[page]?.title ?? ''}>
      {retry ? <LoadFailedRow hasInset onRetry={retry} /> : null}
      {tabs.length > 1 ? (
        <TabView tabs={tabs} startsAt={page} isSwiped={isSwiped} onOpen={setPage} />
      ) : (
        tabs[0]?.content
      )}
    </BarFrame>
  );
}
