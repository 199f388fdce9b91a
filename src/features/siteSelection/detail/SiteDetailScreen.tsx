import type { ReactNode } from 'react';

import type { SiteSelectionGetByIdQuery } from '@/__generated__/SiteSelectionGetByIdQuery.graphql';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { useOnChange } from '@/components/utils/useOnChange';
import { TabView } from '@/components/tabs/TabView';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_SITE_SELECTION } from '@/features/help/shared/guides/GUIDE_SITE_SELECTION';
import { useRoute } from '@/navigation/useRoute';

import { siteByIdQuery, type WholeSite } from '../siteById';
import { siteNews } from '../siteNews';
import { SiteABVContainerDetail, SiteTransactionDetailContainer } from './SiteFigures';
import { SiteInfomationDetailContainer } from './SiteInfomationDetailContainer';
import { SiteOwnerContainerDetail } from './SiteOwnerContainerDetail';

export interface SiteDetailParams {
  /** The site's `db_id`. */
  id: number;
}

const sections: Record<string, (props: { data: WholeSite }) => ReactNode> = {
  'Site information': SiteInfomationDetailContainer,
  'site Owner': SiteOwnerContainerDetail,
  transaction: SiteTransactionDetailContainer,
  abv: SiteABVContainerDetail,
};

/** All that is known of a site that may become a store. */
export function SiteDetailScreen() {
  const { id } = useRoute<'SITE_DETAIL_SCREEN'>().params;
  const query = useGraphQuery<SiteSelectionGetByIdQuery>(siteByIdQuery, { id }, { force: true });
  const site = query.data?.siteSelection?.[0];
  // A colleague may have been at it since the list below was loaded.
  useOnChange(site != null, () => site && siteNews.tell(site));
  return (
    <BarFrame title="Chi tiết mặt bằng" guide={GUIDE_SITE_SELECTION}>
      <TabView
        tabs={Object.entries(sections).map(([title, Section]) => ({
          title,
          content: (
            <RecordView query={query} record={site} emptyText="Không tìm thấy mặt bằng này">
              {(data) => <Section data={data} />}
            </RecordView>
          ),
        }))}
      />
    </BarFrame>
  );
}
