import { graphql } from 'relay-runtime';

import type { ConfirmSolveStockLocationIssueRequestMutation } from '@/__generated__/ConfirmSolveStockLocationIssueRequestMutation.graphql';
import type { GetStockLocationIssueRequestsQuery } from '@/__generated__/GetStockLocationIssueRequestsQuery.graphql';
import { ISSUE_OPEN } from '@/config/stockIssue';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';
import type { RowOf } from '@/store/kit/RowOf';

export const issuesQuery = graphql`
  query GetStockLocationIssueRequestsQuery($limit: Int, $page: Int, $status: Int) {
    getStockLocationIssueRequests(limit: $limit, page: $page, status: $status) {
      id
      db_id
      product_code
      location_code
      issue_type
      status
      created_at
      note
    }
  }
`;

const mutation = graphql`
  mutation ConfirmSolveStockLocationIssueRequestMutation($issue_request_multi: [Int]) {
    confirmSolveStockLocationIssueRequest(issue_request_multi: $issue_request_multi)
  }
`;

export type StockIssue = RowOf<GetStockLocationIssueRequestsQuery, 'getStockLocationIssueRequests'>;

/** Confirms that the stock has been put right. */
export const solveIssues = (ids: readonly number[]) =>
  sendOnce({
    name: `solve issues ${ids.join()}`,
    send: async () => {
      await runOperation<ConfirmSolveStockLocationIssueRequestMutation>(mutation, {
        issue_request_multi: ids,
      });
      return true;
    },
    findDone: async () => {
      const { getStockLocationIssueRequests: open } = await runOperation<GetStockLocationIssueRequestsQuery>(
        issuesQuery,
        { status: ISSUE_OPEN, page: 1, limit: 1000 },
      );
      return open && !open.some(({ db_id }) => ids.includes(db_id)) ? true : null;
    },
  });
