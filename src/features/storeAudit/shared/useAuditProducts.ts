import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { GetProductsStoreAuditQuery } from '@/__generated__/GetProductsStoreAuditQuery.graphql';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { APPROVED, NOT_COUNTED } from '@/config/auditStatus';
import { isNarrowed } from '@/features/stockCount/shared/isNarrowed';
import { useAppSelector } from '@/store/hooks';
import type { RowOf } from '@/store/kit/RowOf';
import type { AuditedProduct } from '@/store/stockCount/checksumNewSlice';

import { DIFFERENT, APPROVED_ONES, filterVariables, UNCOUNTED, type AuditFilter } from './AuditFilter';
import { auditStateOf, type Audited } from './auditStateOf';
import { useAuditNews } from './useAuditNews';

const query = graphql`
  query GetProductsStoreAuditQuery(
    $page: Int
    $limit: Int
    $store_id: Int!
    $filter_mode: Int
    $is_supervisor: Boolean
    $search_keyword: String
    $audit_time_from: String
    $audit_time_to: String
    $audit_user: Int
    $is_required_audit: Boolean
  ) {
    getProductsStoreAudit(
      page: $page
      limit: $limit
      store_id: $store_id
      filter_mode: $filter_mode
      is_supervisor: $is_supervisor
      search_keyword: $search_keyword
      audit_time_from: $audit_time_from
      audit_time_to: $audit_time_to
      audit_user: $audit_user
      is_required_audit: $is_required_audit
    ) {
      id
      db_id
      erp_sku
      name
      difference_quantity
      status
      images
      lastResult {
        audit_time
        audit_user {
          id
          db_id
          name
          employee_id
        }
        difference_quantity
        status
      }
    }
  }
`;

export type ListedProduct = RowOf<GetProductsStoreAuditQuery, 'getProductsStoreAudit'>;

function fits({ status: wanted, day, employee }: AuditFilter, product: Audited) {
  const { status, difference_quantity, audit_time, audit_user } = auditStateOf(product);
  if (employee && audit_user?.db_id !== employee.db_id) return false;
  if (day && !dayjs(audit_time).isSame(day, 'day')) return false;
  const mode = wanted?.id;
  if (mode === DIFFERENT.id) return difference_quantity !== 0;
  if (mode === APPROVED_ONES.id) return status === APPROVED;
  return mode !== UNCOUNTED.id || status === NOT_COUNTED;
}

interface Options extends Pick<
  GetProductsStoreAuditQuery['variables'],
  'is_supervisor' | 'is_required_audit'
> {
  /** Ask for nothing yet. */
  skip?: boolean;
}

/** The products of the current audit. What is counted or approved elsewhere shows here, or leaves the filtered list. */
export function useAuditProducts(filter: AuditFilter, { skip, ...narrowing }: Options) {
  const store_id = useAppSelector(({ user }) => user.store?.db_id ?? 0);
  const products = usePagedQuery<GetProductsStoreAuditQuery>(
    query,
    { store_id, ...filterVariables(filter), ...narrowing },
    { skip },
  );
  useAuditNews((changed) => {
    const isListed = ({ product_id }: AuditedProduct) =>
      products.rows.some(({ db_id }) => db_id === product_id);
    // What belongs to the list only now has its place there. One of all products may just not have been scrolled to.
    const canJoin = products.isWhole || isNarrowed(filter);
    if (changed.length === 0 || (canJoin && changed.some((one) => fits(filter, one) && !isListed(one))))
      return products.renew();
    for (const { product_id, status, difference_quantity, lastResult } of changed) {
      const standing = { status, difference_quantity, lastResult } as Partial<ListedProduct>;
      if (fits(filter, standing)) products.changeRow(product_id, standing);
      else products.removeRow(product_id);
    }
  });
  return products;
}
