import { useEffect } from 'react';
import { graphql } from 'relay-runtime';

import type { GetStoreAuditQuery } from '@/__generated__/GetStoreAuditQuery.graphql';
import { storeText } from '@/components/stores/storeText';
import { useOnChange } from '@/components/utils/useOnChange';
import { runOperation } from '@/data/graphql/runOperation';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

export const auditQuery = graphql`
  query GetStoreAuditQuery($store_id: Int!, $current: Boolean, $limit: Int, $page: Int) {
    getStoreAudit(store_id: $store_id, current: $current, limit: $limit, page: $page) {
      id
      db_id
      code
      start_time
      end_time
      total_counted_items
      total_product
      total_current_difference_items
      total_counted_required_items
      total_current_difference_required_items
      total_required_audit_product
      storeAuditUsers {
        id
        db_id
        user {
          id
          name
          employee_id
          db_id
        }
      }
    }
  }
`;

const currentOf = (store_id: number) => ({ store_id, current: true, page: 1, limit: 256 });

/** Asks which audit runs in a store now. */
export const findCurrentAudit = async (store_id: number) =>
  (await runOperation<GetStoreAuditQuery>(auditQuery, currentOf(store_id))).getStoreAudit?.[0];

export const noAuditText = (store: StoreRecord | null) =>
  `Hiện không có đợt kiểm kê nào của cửa hàng ${store ? storeText(store) : ''}`;

/** The audit that runs in the employee's store, with its totals. Scanner and filters then know it too. */
export function useCurrentAudit() {
  const store_id = useAppSelector(({ user }) => user.store?.db_id);
  const dispatch = useAppDispatch();
  const query = useGraphQuery<GetStoreAuditQuery>(auditQuery, currentOf(store_id ?? 0), {
    force: true,
    skip: store_id === undefined,
  });
  // A new day may have ended the audit, or begun one.
  useOnChange(useToday(), query.reload);
  const audits = query.data?.getStoreAudit;
  useEffect(() => {
    if (store_id !== undefined && audits)
      dispatch(actions.checkSumUpdateCurrentInventory({ store_id, audit: audits[0] }));
  }, [dispatch, store_id, audits]);
  return { query, audit: audits?.[0] };
}

/** The same as it was last heard of; none, if that was another store's. */
export const useKnownAudit = () =>
  useAppSelector(({ checksumNew: { currentInventory: audit }, user }) => {
    const store_id = user.store?.db_id;
    return audit?.store_id === store_id ? audit : null;
  });
