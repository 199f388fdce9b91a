import type { breachQuery as BreachQuery } from '@/__generated__/breachQuery.graphql';
import { Fab } from '@/components/buttons/Fab';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useListSearch } from '@/components/lists/useListSearch';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { GUIDE_VI_PHAM } from '@/features/help/shared/guides/GUIDE_VI_PHAM';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { breachQuery } from './breaches';
import { ViolateItemList } from './ViolateItemList';

/** What patrols have found, day by day. */
export function ViolateListScreen() {
  const search = useListSearch();
  const breaches = usePagedQuery<BreachQuery>(breachQuery, { employee_name_like: search.text });
  const { goBack } = useRoute<'VIOLATE_LIST_SCREEN'>();
  const dispatch = useAppDispatch();

  function showAll() {
    search.drop();
    breaches.refresh();
  }

  return (
    <BarFrame
      title="Ghi nhận vi phạm"
      guide={GUIDE_VI_PHAM}
      rightView={
        <IconButton
          materialIcon="calendar"
          label="Về trang trước"
          size={26}
          color={Colors.white}
          onPress={goBack}
        />
      }
    >
      <SearchField key={search.times} placeholder="Chạm để tìm kiếm" {...search.field} />
      <PagedList
        source={{ ...breaches, refresh: showAll }}
        emptyText={search.text ? 'Không tìm thấy kết quả' : 'Chưa có vi phạm'}
        headingOf={({ report_time }) => dateText(report_time, 'DD/MM/YYYY') || 'Chưa rõ ngày'}
        renderItem={(data) => (
          <ViolateItemList
            data={data}
            onPress={() => dispatch(actions.navChangeScreen({ screenName: 'VIOLATE_DETAIL_SCREEN', data }))}
          />
        )}
      />
      <Fab
        icon="plus"
        label="Ghi nhận vi phạm mới"
        onPress={() =>
          dispatch(actions.navChangeScreen({ screenName: 'VIOLATE_CREATE_SCREEN', onRefresh: showAll }))
        }
      />
    </BarFrame>
  );
}
