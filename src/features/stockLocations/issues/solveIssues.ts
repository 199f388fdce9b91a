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

export const ISSUES_A_PAGE = 50;

/** Whether one of them is still open. However many there are, the service may give no more than a page at once. */
async function isAnyOpen(ids: readonly number[]) {
  for (let page = 1; ; page++) {
    const { getStockLocationIssueRequests: open } = await runOperation<GetStockLocationIssueRequestsQuery>(
      issuesQuery,
      { status: ISSUE_OPEN, page, limit: ISSUES_A_PAGE },
    );
    if (!open || open.some(({ db_id }) => ids.includes(db_id))) return true;
    if (open.length < ISSUES_A_PAGE) return false;
  }
}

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
    findDone: async () => ((await isAnyOpen(ids)) ? null : true),
  });
