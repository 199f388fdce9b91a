import { useState } from 'react';

import type { VisitorsQuery } from '@/__generated__/VisitorsQuery.graphql';
import { Fab } from '@/components/buttons/Fab';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useListSearch } from '@/components/lists/useListSearch';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { TabBar } from '@/components/tabs/TabBar';
import { Colors } from '@/config/theme/Colors';
import { DATA_FILTER_VISITOR } from '@/config/VISITOR_STATUS';
import { GUIDE_VISITOR } from '@/features/help/shared/guides/GUIDE_VISITOR';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ALL_VISITORS, type VisitorFilter } from './VisitorFilter';
import { VisitorItem } from './VisitorItem';
import { visitorsQuery } from './visitors';

/** Who has come from outside, and who is still inside. */
export function VisitorListScreen() {
  const [filter, setFilter] = useState(ALL_VISITORS);
  const search = useListSearch();
  const visitors = usePagedQuery<VisitorsQuery>(visitorsQuery, {
    name_like: search.text,
    status: filter.status,
    checked_in_time_greater_than_equal: filter.from,
    checked_in_time_less_than_equal: filter.to,
  });
  const dispatch = useAppDispatch();

  /** Whoever was searched for, this shows everybody again. */
  function showAll(changes?: Partial<VisitorFilter>) {
    search.drop();
    if (changes) setFilter((last) => ({ ...last, ...changes }));
    visitors.refresh();
  }
  const onRefresh = () => showAll();

  return (
    <BarFrame
      title="Khách tham quan"
      guide={GUIDE_VISITOR}
      rightView={
        <IconButton
          materialIcon="filter-variant"
          label="Bộ lọc"
          size={28}
          color={Colors.white}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'FILTER_VISITOR_SCREEN',
                filter,
                onFilterSuccess: setFilter,
              }),
            )
          }
        />
      }
    >
      <TabBar
        titles={DATA_FILTER_VISITOR.map(({ title }) => title)}
        value={DATA_FILTER_VISITOR.findIndex(({ key }) => key === filter.status)}
        onChange={(position) => showAll({ status: DATA_FILTER_VISITOR[position]?.key ?? null })}
      />
      <SearchField key={search.times} placeholder="Chạm để tìm kiếm" {...search.field} />
      <PagedList
        source={{ ...visitors, refresh: onRefresh }}
        emptyText={search.text || filter.from || filter.to ? 'Không tìm thấy kết quả' : 'Chưa có khách'}
        renderItem={(visitor) => (
          <VisitorItem
            data={visitor}
            onPress={(data) =>
              dispatch(actions.navChangeScreen({ screenName: 'VISITOR_DETAIL_SCREEN', data, onRefresh }))
            }
          />
        )}
      />
      <Fab
        icon="plus"
        label="Đăng ký khách mới"
        onPress={() => dispatch(actions.navChangeScreen({ screenName: 'VISITOR_NEW_SCREEN', onRefresh }))}
      />
    </BarFrame>
  );
}
