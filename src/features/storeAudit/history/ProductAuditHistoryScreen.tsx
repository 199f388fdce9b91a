/*
 * Shows the results of one product in the user's store, whichever audit they come from. The
 * product's id comes from the route and the store from the user's state, and together they make
 * the query's variables. Each result becomes a card with its status, its difference, who counted
 * and when.
 */
import { graphql } from 'relay-runtime';

import type { GetHistoryProductAuditQuery } from '@/__generated__/GetHistoryProductAuditQuery.graphql';
import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { StatusChip } from '@/components/details/StatusChip';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { dateText } from '@/components/utils/dateText';
import { lookOfAuditStatus } from '@/config/auditStatus';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';

/**
 * No audit id is among the variables, so the results aren't limited to one audit, and a row
 * doesn't tell which audit it belongs to.
 */
const query = graphql`
  query GetHistoryProductAuditQuery($page: Int, $limit: Int, $product_id: Int!, $store_id: Int!) {
    getHistoryProductAudit(page: $page, limit: $limit, product_id: $product_id, store_id: $store_id) {
      id
      db_id
      status
      difference_quantity
      audit_time
      unit {
        web_name
      }
      audit_user {
        id
        db_id
        name
        employee_id
      }
    }
  }
`;

/**
 * The id is required here, and ProductHistoryButton keeps to that by rendering nothing without
 * one.
 */
export interface ProductAuditHistoryParams {
  productId: number;
}

/** What all audits of the store have found of one product. */
export function ProductAuditHistoryScreen() {
  const { productId } = useRoute<'HISTORY_SCAN_OF_PRODUCT_SCREEN'>().params;
  // Picks out the number alone, which changes with the user's store and gives the query new
  // variables. The fallback keeps it a number, as the query requires.
  const store_id = useAppSelector(({ user }) => user.store?.db_id ?? 0);
  const results = usePagedQuery<GetHistoryProductAuditQuery>(query, { product_id: productId, store_id });
  // Only null and undefined become blank in the difference below: 0 with the unit Viên reads "0
  // Viên", so a count without a difference stays visible.
  return (
    <ScreenFrame title="Lịch sử sản phẩm kiểm kê">
      <PagedList
        source={results}
        emptyText="Sản phẩm chưa được kiểm kê"
        renderItem={({ status, difference_quantity, unit, audit_user, audit_time }) => (
          <Card>
            <StatusChip {...lookOfAuditStatus(status)} />
            <DetailText label="Chênh lệch:" value={`${difference_quantity ?? ''} ${unit?.web_name ?? ''}`} />
            <DetailText label="Tên:" value={audit_user?.name} />
            <DetailText label="ID:" value={audit_user?.employee_id} />
            <DetailText label="Ngày kiểm:" value={dateText(audit_time, 'DD/MM/YYYY HH:mm')} />
          </Card>
        )}
      />
    </ScreenFrame>
  );
}
