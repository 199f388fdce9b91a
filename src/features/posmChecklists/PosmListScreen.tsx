import { graphql } from 'relay-runtime';

import type {
  CheckListStatusEnum,
  GetListPosmTrackingQuery,
} from '@/__generated__/GetListPosmTrackingQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import type { Days } from '@/components/filters/DateRange';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { checkListColorOf } from '@/config/checkListStatus';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { RowOf } from '@/store/kit/RowOf';

const query = graphql`
  query GetListPosmTrackingQuery(
    $page: Int
    $limit: Int
    $created_at_greater_than_equal: String
    $created_at_less_than_equal: String
    $status: CheckListStatusEnum
    $store_id: Int
    $type: CheckListTypeEnum
  ) {
    checkList(
      page: $page
      limit: $limit
      created_at_greater_than_equal: $created_at_greater_than_equal
      created_at_less_than_equal: $created_at_less_than_equal
      status: $status
      store_id: $store_id
      type: $type
    ) {
      db_id
      name
      status
      created_at
      status_id
      type
    }
  }
`;

export type CheckList = RowOf<GetListPosmTrackingQuery, 'checkList'>;

interface Props {
  store_id: number;
  type: CheckList['type'];
  /** The label of the status in force: the service takes it for the status itself. */
  status: string | null;
  days: Days;
}

/** The lists of one type, by the day on which they were made. */
export function PosmListScreen({ status, days, ...store }: Props) {
  const dispatch = useAppDispatch();
  const lists = usePagedQuery<GetListPosmTrackingQuery>(
    query,
    {
      ...store,
      status: status as CheckListStatusEnum | null,
      created_at_greater_than_equal: days.from,
      created_at_less_than_equal: days.to,
    },
    { limit: 50, keyOf: ({ db_id }) => db_id },
  );
  return (
    <PagedList
      source={lists}
      emptyIcon="calendar-blank-outline"
      emptyText="Không có danh mục nào"
      headingOf={({ created_at }) => dateText(created_at, 'DD/MM/YYYY')}
      renderItem={(item) => (
        <ItemPosmView
          item={item}
          onOpen={() =>
            dispatch(
              actions.navChangeScreen({ screenName: 'POSM_DETAIL_SCREEN', item, onRefresh: lists.refresh }),
            )
          }
        />
      )}
    />
  );
}

const ItemPosmView = ({ item, onOpen }: { item: CheckList; onOpen: () => void }) => (
  <Card>
    {item.status ? (
      <StatusChip text={item.status.toLocaleUpperCase('vi')} color={checkListColorOf(item.status_id)} />
    ) : null}
    <Title>{item.name}</Title>
    <Button text="Chi tiết hạng mục" outlined onPress={onOpen} />
  </Card>
);
