import { graphql } from 'relay-runtime';

import type { ConfirmWrongCheckSumScreenQuery } from '@/__generated__/ConfirmWrongCheckSumScreenQuery.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { useNews } from '@/data/once/newsOf';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { lookOfCount } from '../countStatus';
import { figuresOf } from '../lines/CountLineList';
import { ProductCard } from '../shared/ProductCard';
import { discrepancyNews } from './discrepancies';
import { DiscrepancySteps } from './DiscrepancySteps';

const query = graphql`
  query ConfirmWrongCheckSumScreenQuery(
    $limit: Int
    $page: Int
    $store_id: Int
    $in_process_statuses: [StoreCheckInventoryItemProcessStatusEnum]
  ) {
    storeCheckInventoryItem(
      limit: $limit
      page: $page
      store_id: $store_id
      in_process_statuses: $in_process_statuses
    ) {
      ...CountLineCard @relay(mask: false)
      apiPermissions
    }
  }
`;

/** The products of the store whose count differs from the ERP, until somebody has seen to them. */
export function DiscrepancyListScreen() {
  const dispatch = useAppDispatch();
  const store_id = useAppSelector((state) => state.user.store?.db_id);
  const lines = usePagedQuery<ConfirmWrongCheckSumScreenQuery>(
    query,
    { store_id, in_process_statuses: ['Incorrect_Stock', 'Reported'] },
    { limit: 30 },
  );

  useNews(discrepancyNews, (line) => {
    if (line) lines.changeRow(line.db_id, line);
    // Where nothing is left to do for this employee, the service knows whether the product is still on the list.
    if (!line?.apiPermissions?.length) lines.renew();
  });

  return (
    <ScreenFrame title="Kiểm kê bị mất">
      <PagedList
        source={lines}
        emptyText="Hiện chưa có đợt kiểm kê nào"
        renderItem={(line) => (
          <ProductCard
            product={line.product}
            status={lookOfCount(line)}
            time={line.check_time}
            figures={figuresOf(line)}
            onPress={() => dispatch(actions.navDetailCheckSumLostScreen({ id: line.db_id }))}
          >
            <DiscrepancySteps line={line} confirmText="Xác Nhận" />
          </ProductCard>
        )}
      />
    </ScreenFrame>
  );
}
