/*
 * Pages through what an ended audit found. SkuSearch changes the filter in the state,
 * filterVariables turns it into variables, and the query follows them. A row is a result with its
 * product inside, whereas the detail screen takes a product with its result inside, so open turns
 * the row round before it navigates.
 */
import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { GetHistoryProductsStoreAuditQuery } from '@/__generated__/GetHistoryProductsStoreAuditQuery.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RowOf } from '@/store/kit/RowOf';
import type { StoreAudit } from '@/store/stockCount/checksumNewSlice';

import { filterVariables, NO_FILTER } from '../shared/AuditFilter';
import { AuditProductCard } from '../shared/AuditProductCard';
import { SkuSearch } from '../shared/SkuSearch';

/**
 * The audit's id is the one variable that must be given; those for keyword, time, employee and
 * mode can be left out. A field that the detail screen is to show must be asked for here, as it
 * gets its data from the row.
 */
const query = graphql`
  query GetHistoryProductsStoreAuditQuery(
    $limit: Int = 256
    $page: Int = 1
    $store_audit_id: Int!
    $search_keyword: String
    $audit_time_from: String
    $audit_time_to: String
    $audit_user: Int
    $filter_mode: Int
  ) {
    getHistoryProductsStoreAudit(
      limit: $limit
      page: $page
      store_audit_id: $store_audit_id
      search_keyword: $search_keyword
      audit_time_from: $audit_time_from
      audit_time_to: $audit_time_to
      filter_mode: $filter_mode
      audit_user: $audit_user
    ) {
      id
      db_id
      status
      product_id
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
      product {
        db_id
        erp_sku
        name
        images
      }
    }
  }
`;

/**
 * The product in a row can be null, which is why open checks it first.
 */
type Result = RowOf<GetHistoryProductsStoreAuditQuery, 'getHistoryProductsStoreAudit'>;

export interface AuditSkuListParams {
  item: StoreAudit;
}

/** What an audit that has ended found, product by product. */
export function AuditSkuListScreen() {
  const { item: audit } = useRoute<'PRODUCT_CHECK_INVENTORY_SCREEN'>().params;
  // Kept in this screen, so each visit starts without a filter.
  const [filter, setFilter] = useState(NO_FILTER);
  const results = usePagedQuery<GetHistoryProductsStoreAuditQuery>(query, {
    store_audit_id: audit.db_id,
    ...filterVariables(filter),
  });
  const store = useAppSelector(({ user }) => user.store);
  const dispatch = useAppDispatch();

  /** The current audit knows nothing of this result, so it is shown as it was then. */
  function open({ product, ...result }: Result) {
    // The detail screen needs a product together with its store, so without either a press does
    // nothing.
    if (!product || !store) return;
    // The result is spread after the product and wins where both have a field: db_id is that of
    // the result, while product_id still names the product. The result goes into lastResult once
    // more, because the head of the detail screen reads the difference there. Variants and units
    // are null, as the query doesn't ask for them.
    const data = {
      ...product,
      ...result,
      store,
      productVariants: null,
      lastResult: { ...result, storeAuditItemUnits: null },
    };
    // history takes away the button for counting again, which would otherwise save into the audit
    // that runs now.
    dispatch(actions.navChangeScreen({ screenName: 'PRODUCT_CHECK_SUM_DETAIL_SCREEN', data, history: true }));
  }

  return (
    <ScreenFrame title={`Danh sách SKU - ${audit.code}`}>
      <SkuSearch audit={audit} filter={filter} onFilter={setFilter} isCheckSumLost />
      <PagedList
        source={results}
        emptyText="Không có sản phẩm"
        renderItem={(result) => (
          <AuditProductCard
            product={result.product}
            state={{ lastResult: result }}
            onPress={() => open(result)}
          />
        )}
      />
    </ScreenFrame>
  );
}
