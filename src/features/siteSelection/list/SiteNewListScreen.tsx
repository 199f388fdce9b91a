import { useState } from 'react';

import type { SiteSelectionQuery } from '@/__generated__/SiteSelectionQuery.graphql';
import { Fab } from '@/components/buttons/Fab';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useListNews } from '@/components/lists/useListNews';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { GUIDE_SITE_SELECTION } from '@/features/help/shared/guides/GUIDE_SITE_SELECTION';
import { useAddressSearch } from '@/features/sites/shared/useAddressSearch';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { PUBLISHED } from '../siteById';
import { siteNews } from '../siteNews';
import type { Decision } from './decideOnSite';
import { ModalCheckInput } from './ModalCheckInput';
import { publishSite } from './publishSite';
import { SiteActionSheet, type SiteAction } from './SiteActionSheet';
import type { SiteFilter } from './SiteFilterScreen';
import { SiteNewItem } from './SiteNewItem';
import { siteSelectionQuery, type SiteSelection } from './siteSelectionQuery';

const wholeFilter: SiteFilter = {};

/** The sites that may become stores, as the development team works on them. */
export function SiteNewListScreen() {
  const [filter, setFilter] = useState(wholeFilter);
  const [chosen, setChosen] = useState<SiteSelection | null>(null);
  const [decision, setDecision] = useState<{ site: SiteSelection; title: Decision } | null>(null);
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { ask, tell } = useOverlay();

  const sites = usePagedQuery<SiteSelectionQuery>(siteSelectionQuery, filter, { limit: 10 });
  const search = useAddressSearch(sites, ({ street_no, street_name, ward, district, city }) =>
    [street_no, street_name, ward?.name, district?.name, city?.name].join(' '),
  );
  const isFiltered = isFilterSet(filter);
  const endFilter = () => setFilter(wholeFilter);

  const openForm = (db_id?: number) =>
    dispatch(actions.navChangeScreen({ screenName: 'SITE_CREATE_SCREEN', db_id, resetList: endFilter }));

  useListNews(siteNews, sites);

  const publish = (site: SiteSelection) =>
    ask({
      title: 'Thông báo',
      message: 'Bạn muốn publish site này ?',
      yes: 'OK',
      no: 'Hủy',
      onYes: () =>
        void submit({
          send: () => publishSite(site),
          onSent: () => tell({ message: 'Cập nhật thành công!', button: 'OK' }),
          failure: { fallback: 'Cập nhật thất bại!' },
        }),
    });

  function act(site: SiteSelection, action: SiteAction['text']) {
    const { db_id } = site;
    if (action === 'Đánh giá mặt bằng')
      dispatch(actions.navChangeScreen({ screenName: 'SITE_SCORING_SCREEN', db_id, site }));
    else if (action !== 'Chỉnh sửa mặt bằng') setDecision({ site, title: action });
    else if (site.published) tell({ message: PUBLISHED, button: 'OK' });
    else openForm(db_id);
  }

  return (
    <BarFrame title="Mặt bằng" guide={GUIDE_SITE_SELECTION}>
      <SearchField
        {...search.field}
        placeholder="Nhập địa chỉ, khu vực để tìm kiếm mặt bằng…"
        isFiltered={isFiltered}
        onFilter={() =>
          dispatch(
            actions.navChangeScreen({ screenName: 'FILTER_STATUS_LOCATION', filterSuccess: setFilter }),
          )
        }
      />
      <PagedList
        source={{ ...search.source, refresh: isFiltered ? endFilter : sites.refresh }}
        emptyIcon="store-search-outline"
        emptyText={search.emptyText('Không có mặt bằng nào')}
        renderItem={(site) => (
          <SiteNewItem
            data={site}
            onPress={({ db_id: id }) =>
              dispatch(actions.navChangeScreen({ screenName: 'SITE_DETAIL_SCREEN', id }))
            }
            onActionPress={setChosen}
            onPublish={publish}
          />
        )}
      />
      <Fab icon="plus" label="Thêm mặt bằng" onPress={() => openForm()} />
      {chosen ? (
        <SiteActionSheet onChoose={(action) => act(chosen, action)} onClose={() => setChosen(null)} />
      ) : null}
      {decision ? <ModalCheckInput {...decision} onClose={() => setDecision(null)} /> : null}
    </BarFrame>
  );
}
