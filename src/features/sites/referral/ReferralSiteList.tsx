import { useState } from 'react';

import { isFilterSet } from '@/components/filters/isFilterSet';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useListNews } from '@/components/lists/useListNews';
import { usePagedList } from '@/components/lists/usePagedList';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useAddressSearch } from '../shared/useAddressSearch';
import { GetListReferalSiteApi } from './referralApi';
import { referralNews } from './referralNews';
import type { ReferralSite } from './ReferralSite';
import { ReferralSiteCard } from './ReferralSiteCard';
import { queryOf, wholeFilter } from './ReferralSiteFilter';

interface Props {
  roleSS: string;
  /** What is told of premises may change their reward. */
  onEdited: () => void;
}

/** What was proposed; for who proposes, their own. */
export function ReferralSiteList({ roleSS, onEdited }: Props) {
  const [filter, setFilter] = useState(wholeFilter);
  const dispatch = useAppDispatch();

  const list = usePagedList<ReferralSite, ReturnType<typeof queryOf>, number>({
    variables: queryOf(filter),
    limit: 10,
    loadPage: async ({ limit: per_page, page, ...query }) => {
      const answer = await GetListReferalSiteApi({ ...query, page, per_page });
      return { records: answer.data, beside: answer.total ?? 0 };
    },
  });
  useListNews(referralNews, list);

  const isFiltered = isFilterSet(queryOf(filter));
  const search = useAddressSearch(list, ({ id, address }) => [id, address].join(' '));

  const open = (site: ReferralSite, index: number) =>
    dispatch(
      actions.navDetailSite({
        currentSite: site,
        index,
        roleSS,
        returnDataFromDetailSite: ({ newCoordinate }) =>
          list.changeRow(site.id, { lat: newCoordinate.latitude, lng: newCoordinate.longitude }),
        returnDataFromDetailSiteTemp: onEdited,
      }),
    );

  return (
    <>
      <SearchField
        {...search.field}
        placeholder="Nhập địa chỉ, khu vực"
        isFiltered={isFiltered}
        onFilter={() =>
          dispatch(actions.navFilterSite({ ...filter, roleSS, returnDataFromFilterSite: setFilter }))
        }
      />
      <Text face="medium" color={Colors.dark} style={{ paddingHorizontal: pageInset, paddingVertical: 6 }}>
        {list.beside === undefined ? 'Tất cả' : `Tất cả (${list.beside})`}
      </Text>
      <PagedList
        source={search.source}
        emptyIcon="store-search-outline"
        emptyText={search.emptyText(
          isFiltered ? 'Không có mặt bằng nào phù hợp với bộ lọc' : 'Oops! Chưa có thông tin mặt bằng',
        )}
        renderItem={(site, index) => <ReferralSiteCard site={site} onPress={() => open(site, index)} />}
      />
    </>
  );
}
