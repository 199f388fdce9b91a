import { useState } from 'react';

import type { SiteGraphqlListAllSiteQuery } from '@/__generated__/SiteGraphqlListAllSiteQuery.graphql';
import type { SiteGraphqlListMySiteQuery } from '@/__generated__/SiteGraphqlListMySiteQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { SearchFieldButton } from '@/components/inputs/SearchFieldButton';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { TabView } from '@/components/tabs/TabView';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { wholeFilter } from '../referral/ReferralSiteFilter';
import { queryListAllSite, queryListMySite, stepsOf } from './StoreSite';
import { StoreSiteTab } from './StoreSiteTab';

export interface SiteListParams {
  boundRegionInfo?: { latitude: number; longitude: number; distance: number };
  roleSS?: string | null;
}

/** All proposed premises, and the employee's own. A search and a filter take each other's place. */
export function SiteListScreen() {
  const [search, setSearch] = useState('');
  const [filter, setFilter] = useState(wholeFilter);
  const { goBack } = useRoute<'SiteListScreen'>();
  const dispatch = useAppDispatch();

  const wanted = search
    ? { search }
    : {
        status: stepsOf(filter.valueStatus),
        province_id: filter.province?.db_id,
        district_id: filter.district?.db_id,
      };
  const all = usePagedQuery<SiteGraphqlListAllSiteQuery>(queryListAllSite, wanted);
  const own = usePagedQuery<SiteGraphqlListMySiteQuery>(queryListMySite, wanted);

  return (
    <BarFrame title="Mặt bằng">
      <SearchFieldButton
        style={{ marginVertical: 10 }}
        value={search || 'Nhập địa chỉ, khu vực'}
        onPress={() =>
          dispatch(
            actions.navSearchSite({ returnDataFromSearchSite: (text) => text.trim() && setSearch(text) }),
          )
        }
      />
      <TabView
        tabs={[
          { title: 'TẤT CẢ', content: <StoreSiteTab source={all} /> },
          { title: 'CỦA TÔI', content: <StoreSiteTab source={own} /> },
        ]}
      />
      <FootBar>
        <Button outlined materialIcon="map" text="Bản đồ" onPress={goBack} />
        <Button
          materialIcon="filter-variant"
          text="Lọc"
          onPress={() =>
            dispatch(
              actions.navFilterSite({
                ...filter,
                returnDataFromFilterSite: (chosen) => {
                  setSearch('');
                  setFilter(chosen);
                },
              }),
            )
          }
        />
      </FootBar>
    </BarFrame>
  );
}
