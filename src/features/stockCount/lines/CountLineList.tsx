/*
 * Lists the products of one count period as the filter narrows them, and keeps the rows in step
 * with counts made elsewhere in the app. The query brings the rows, while news of a count changes,
 * removes or adds a single one without loading the list again. Where a tap leads depends on
 * whether the period is the current one and the product is still uncounted.
 */
import type { ReactElement } from 'react';
import { graphql } from 'relay-runtime';

import type { ProductListCheckSumQuery } from '@/__generated__/ProductListCheckSumQuery.graphql';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { formatNumber } from '@/components/utils/numbers';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RowOf } from '@/store/kit/RowOf';

import { lookOfCount, NOT_COUNTED } from '../countStatus';
import { ProductCard } from '../shared/ProductCard';
import { useCountNews } from '../shared/useCountNews';
import { showsCounted, variablesOf, type CountFilter } from './CountFilter';

const query = graphql`
  query ProductListCheckSumQuery(
    $employee_id: String
    $correct_stock_quantity: Int
    $check_date: String
    $sku: String
    $check_id: Int
    $limit: Int
    $page: Int
    $status: StoreCheckInventoryItemStatusEnum
  ) {
    storeCheckInventoryItem(
      employee_id: $employee_id
      correct_stock_quantity: $correct_stock_quantity
      check_date: $check_date
      sku: $sku
      check_id: $check_id
      limit: $limit
      page: $page
      status: $status
    ) {
      ...CountLineCard @relay(mask: false)
    }
  }
`;

// These fields serve more than the card: showsCounted reads the time, both quantities, the user
// and the SKU to decide whether a row stays.
graphql`
  fragment CountLineCard on StoreCheckInventoryItem {
    db_id
    status
    db_status
    count_stock_quantity
    stock_quantity
    check_time
    user {
      name
      employee_id
    }
    product {
      name
      images
      erp_sku
    }
  }
`;

type ListedLine = RowOf<ProductListCheckSumQuery, 'storeCheckInventoryItem'>;

interface Props {
  period: { readonly db_id: number };
  filter: CountFilter;
  /** Scrolls away with the products. */
  header?: ReactElement;
}

/** The products of a count period. A tap counts one, or shows how it was counted. */
export function CountLineList({ period, filter, header }: Props) {
  const dispatch = useAppDispatch();
  // False too while no current period is known, which leaves the list read-only.
  const isCurrent = useAppSelector((state) => state.checksum.currentInventory?.db_id === period.db_id);
  // The filter goes into the variables, so another choice asks for other rows.
  const lines = usePagedQuery<ProductListCheckSumQuery>(query, {
    ...variablesOf(filter),
    check_id: period.db_id,
  });

  // Take a product with 6 in stock under the lost filter: a recount of 5 changes its row, a
  // recount of 6 removes it. Under the filter for uncounted products, any count removes the row.
  useCountNews((counted) => {
    // A past period is not touched by what is counted now.
    if (!isCurrent) return;
    // News without a line doesn't tell which product changed, so the whole list is fetched again.
    if (!counted) return lines.refresh();
    // Decides on the search text: a listed row is not held to it again, because a barcode would
    // not equal its SKU. A product that isn't listed must match the SKU exactly to be put on top.
    const isListed = lines.rows.some(({ db_id }) => db_id === counted.db_id);
    // What is listed was found by what was searched for, be it a barcode.
    if (!showsCounted(isListed ? { ...filter, sku: '' } : filter, counted)) lines.removeRow(counted.db_id);
    else if (isListed) lines.changeRow(counted.db_id, counted);
    else if (lines.isLoaded) lines.setRows((rows) => [counted as ListedLine, ...rows]);
    // The answer that is on its way is older than the count.
    else lines.renew();
  });

  // What was never counted in a past period can't be counted for it now.
  const open = ({ db_id: id, db_status, check_time }: ListedLine) =>
    dispatch(
      isCurrent && db_status === NOT_COUNTED
        ? actions.navCheckSumUpdateStore({ id })
        : actions.navCheckSumStockDetail({
            id,
            check_id: period.db_id,
            canEdit: isCurrent,
            listed: { db_status, check_time },
          }),
    );

  // An uncounted product gets no figures, since there is neither a quantity nor a counter to show.
  return (
    <PagedList
      source={lines}
      header={header}
      emptyText="Không có sản phẩm"
      renderItem={(line) => (
        <ProductCard
          product={line.product}
          status={lookOfCount(line)}
          time={line.check_time}
          figures={line.db_status === NOT_COUNTED ? [] : figuresOf(line)}
          onPress={() => open(line)}
        />
      )}
    />
  );
}

/** What was counted, and by whom. */
export const figuresOf = ({
  count_stock_quantity,
  stock_quantity,
  user,
}: Pick<ListedLine, 'count_stock_quantity' | 'stock_quantity' | 'user'>) =>
  [
    ['SL cửa hàng:', formatNumber(count_stock_quantity)],
    ['Tên:', user?.name],
    ['SL AX:', formatNumber(stock_quantity)],
    ['ID:', user?.employee_id],
  ] as const;
