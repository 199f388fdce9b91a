/*
 * Lists the stores page by page, with a search over them and a button that opens the form for a
 * new one. The paged list is the source of it all: the search wraps it and gives the list
 * component what to show, and its refresh is handed to the form.
 */
import type { competitorStoreOpenNewQuery } from '@/__generated__/competitorStoreOpenNewQuery.graphql';
import { Fab } from '@/components/buttons/Fab';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedList } from '@/components/lists/usePagedList';
import { runOperation } from '@/data/graphql/runOperation';
import { GUIDE_COMPETITOR_STORE } from '@/features/help/shared/guides/GUIDE_COMPETITOR_STORE';
import { useAddressSearch } from '@/features/sites/shared/useAddressSearch';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { CompetitorStoreItem } from './CompetitorStoreItem';
import { competitorStoreQuery, type CompetitorStore } from './competitorStoreQuery';

/** The stores that other chains have opened, as employees have seen them. */
export function CompetitorStoreListScreen() {
  const dispatch = useAppDispatch();
  // Just the page is passed on, so the query's own default limit of 256 applies, not the 10 below.
  const stores = usePagedList<CompetitorStore>({
    loadPage: async ({ page }) =>
      (await runOperation<competitorStoreOpenNewQuery>(competitorStoreQuery, { page }))
        .competitorStoreOpenNew,
    // The query asks for far more, but the service may give fewer: only a page as short as this is surely the last.
    limit: 10,
  });
  // A missing name or address joins as an empty text, so such a store can still be found by the
  // other.
  const search = useAddressSearch(stores, ({ address, competitor }) => [competitor?.name, address].join(' '));
  // The form gets stores.refresh as its resetList, and a new store thus appears without the list
  // being opened again.
  return (
    <BarFrame title="Cửa hàng đối thủ" guide={GUIDE_COMPETITOR_STORE}>
      <SearchField {...search.field} placeholder="Nhập địa chỉ, khu vực để tìm kiếm mặt bằng…" />
      <PagedList
        source={search.source}
        emptyIcon="store-search-outline"
        emptyText={search.emptyText('Chưa có cửa hàng đối thủ nào')}
        renderItem={(store) => <CompetitorStoreItem data={store} />}
      />
      <Fab
        icon="plus"
        label="Thêm cửa hàng đối thủ"
        onPress={() =>
          dispatch(
            actions.navChangeScreen({
              screenName: 'COMPETITOR_STORE_CREATE_SCREEN',
              resetList: stores.refresh,
            }),
          )
        }
      />
    </BarFrame>
  );
}
