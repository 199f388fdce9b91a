import { useRef } from 'react';
import { graphql } from 'relay-runtime';

import type { CreateStockLocationIssueRequestMutation } from '@/__generated__/CreateStockLocationIssueRequestMutation.graphql';
import type { StockIssueType } from '@/config/stockIssue';
import { runOperation } from '@/data/graphql/runOperation';
import { beforeSending } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';

import { findProductAt, type Shelf } from '../shared/productAtLocation';

const mutation = graphql`
  mutation CreateStockLocationIssueRequestMutation(
    $warehouse: String!
    $product_code: String!
    $location_code: String!
    $issue_type: Int!
    $note: String
  ) {
    createStockLocationIssueRequest(
      warehouse: $warehouse
      product_code: $product_code
      location_code: $location_code
      issue_type: $issue_type
      note: $note
    )
  }
`;

/** Records what is wrong on a shelf, once. */
export function useRecordIssue() {
  /** The issue that was the latest before this one: whatever comes after it is the one that was sent. */
  const before = useRef<number>(null);

  return async function record(shelf: Shelf, issue_type: StockIssueType, note: string) {
    const latest = async () => (await findProductAt(shelf))?.issue_request_id ?? 0;
    before.current ??= await latest().catch(beforeSending);
    const known = before.current;
    await sendOnce({
      name: `issue ${issue_type} at ${Object.values(shelf).join(' ')} after ${known}`,
      send: async () => {
        await runOperation<CreateStockLocationIssueRequestMutation>(mutation, { ...shelf, issue_type, note });
        return true;
      },
      findDone: async () => {
        const now = await findProductAt(shelf);
        return (now?.issue_request_id ?? 0) > known && now?.issue_type === issue_type ? true : null;
      },
    });
    before.current = null;
  };
}
