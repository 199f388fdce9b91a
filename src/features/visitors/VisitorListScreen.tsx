import { useState } from 'react';

import type { VisitorsQuery } from '@/__generated__/VisitorsQuery.graphql';
import { BarFilterButton } from '@/components/buttons/BarFilterButton';
import { Fab } from '@/components/buttons/Fab';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useListSearch } from '@/components/lists/useListSearch';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { TabBar } from '@/components/tabs/TabBar';
import { Text } from '@/components/Text';
import { joinKnown } from '@/components/utils/joinKnown';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { DATA_FILTER_VISITOR } from '@/config/VISITOR_STATUS';
import { useNews } from '@/data/once/newsOf';
import { GUIDE_VISITOR } from '@/features/help/shared/guides/GUIDE_VISITOR';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ALL_VISITORS, type VisitorFilter } from './VisitorFilter';
import { VisitorItem } from './VisitorItem';
import { timeText, visitorNews, visitorsQuery } from './visitors';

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

  const hours = joinKnown(
    [filter.from && `từ ${timeText(filter.from)}`, filter.to && `đến ${timeText(filter.to)}`],
    ' ',
  );

  /** Whoever was searched for, this shows everybody again. */
  function showAll(changes?: Partial<VisitorFilter>) {
    search.drop();
    if (changes) setFilter((last) => ({ ...last, ...changes }));
    visitors.refresh();
  }
  useNews(visitorNews, () => showAll());

  return (
    <BarFrame
      title="Khách tham quan"
      guide={GUIDE_VISITOR}
      rightView={
        <BarFilterButton
          isOn={hours !== ''}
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
      {hours ? (
        <Text color={Colors.dark} style={{ paddingHorizontal: pageInset, paddingVertical: 5 }}>
          Giờ vào {hours}
        </Text>
      ) : null}
      <PagedList
        source={{ ...visitors, refresh: () => showAll() }}
        emptyText={search.text || hours || filter.status ? 'Không tìm thấy kết quả' : 'Chưa có khách'}
        renderItem={(visitor) => (
          <VisitorItem
            data={visitor}
            onPress={(data) =>
              dispatch(actions.navChangeScreen({ screenName: 'VISITOR_DETAIL_SCREEN', data }))
            }
          />
        )}
      />
      <Fab
        icon="plus"
        label="Đăng ký khách mới"
        onPress={() => dispatch(actions.navChangeScreen({ screenName: 'VISITOR_NEW_SCREEN' }))}
      />
    </BarFrame>
  );
}
