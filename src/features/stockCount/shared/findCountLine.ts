/*
 * Looks a product up in two steps: first by a query in the running period, then, if that gives no
 * row, by a mutation for the store. The result carries the line and which step found it, so that
 * the caller can treat the two differently. Null means that neither step gave a product; a failed
 * request rejects instead.
 */
import { graphql } from 'relay-runtime';

import type { CheckSumGetProductByMutation } from '@/__generated__/CheckSumGetProductByMutation.graphql';
import type { CheckSumGetProductByQuery } from '@/__generated__/CheckSumGetProductByQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { countedAsInErp } from '@/store/stockCount/countedAsInErp';
import type { CountLine } from '@/store/stockCount/CountLine';

const query = graphql`
  query CheckSumGetProductByQuery($sku: String, $check_id: Int) {
    storeCheckInventoryItem(sku: $sku, check_id: $check_id) {
      ...stockCountWorkers_line @relay(mask: false)
    }
  }
`;

const mutation = graphql`
  mutation CheckSumGetProductByMutation($sku: String, $store: Int!) {
    getStoreCheckInventoryItem(sku: $sku, store_id: $store) {
      ...stockCountWorkers_line @relay(mask: false)
    }
  }
`;

interface Wanted {
  /** The product's code or SKU. */
  sku: string;
  store: number;
  /** The period that runs now. */
  check_id: number;
}

interface FoundLine {
  line: CountLine;
  /** The product was not on the period's list; it is now. */
  isNew: boolean;
}

/** Finds a product in the store's current count. */
export async function findCountLine({ sku, store, check_id }: Wanted): Promise<FoundLine | null> {
  const listed = await runOperation<CheckSumGetProductByQuery>(query, { sku, check_id });
  // A null list is read as empty, and of several rows just the first is used.
  const [line] = listed.storeCheckInventoryItem ?? [];
  if (line) return { line, isNew: false };
  // Must stay behind the early return above, so that a product already listed never reaches the
  // mutation.
  const answer = await runOperation<CheckSumGetProductByMutation>(mutation, { sku, store });
  const added = answer.getStoreCheckInventoryItem;
  // An added line with status 0 goes through `countedAsInErp` first; one with any other status is
  // handed on as it came.
  return added ? { line: added.db_status === 0 ? countedAsInErp(added) : added, isNew: true } : null;
}
