/*
 * Holds the issue query and the confirmation of issues, guarded against changes made by others.
 * `solveIssues` takes the issues as the employee saw them, and `changeOnce` gets from it the means
 * to look up the current open ones, compare them with those seen, and send the mutation.
 * `findOpenIssues` does the looking up, over the same query the list screen uses but limited to
 * open issues.
 */
import { graphql } from 'relay-runtime';

import type { ConfirmSolveStockLocationIssueRequestMutation } from '@/__generated__/ConfirmSolveStockLocationIssueRequestMutation.graphql';
import type { GetStockLocationIssueRequestsQuery } from '@/__generated__/GetStockLocationIssueRequestsQuery.graphql';
import { ISSUE_OPEN } from '@/config/stockIssue';
import { runOperation } from '@/data/graphql/runOperation';
import { changeOnce } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';
import type { Place } from '@/data/once/newestFirst';
import { newsOf } from '@/data/once/newsOf';
import { saysDone } from '@/data/once/saysDone';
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

export const stockIssueNews = newsOf<readonly StockIssue[]>();

/**
 * A null answer counts as an empty page, so the search over pages gets an array each time.
 */
const loadOpen = async (place: Place) =>
  (await runOperation<GetStockLocationIssueRequestsQuery>(issuesQuery, { status: ISSUE_OPEN, ...place }))
    .getStockLocationIssueRequests ?? [];

/** Those of these issues that nobody has put right yet. */
export const findOpenIssues = (ids: readonly number[]) => findListed(loadOpen, ({ db_id }) => db_id, ids);

/** Confirms that the stock has been put right. */
export function solveIssues(seen: readonly StockIssue[]) {
  const ids = seen.map(({ db_id }) => db_id);
  // The name is made from the ids in the order given: issues 130 and 131 give "solution of stock
  // issues 130,131".
  return changeOnce<readonly StockIssue[], readonly StockIssue[], true>({
    name: `solution of stock issues ${ids.join()}`,
    content: null,
    look: () => findOpenIssues(ids),
    seen,
    // Their order says nothing.
    watch: (open) => ({ open: open.map(({ db_id, issue_type, note }) => ({ db_id, issue_type, note })) }),
    // Done means that none of the ids is open any more. If 130 and 131 were seen and only 131 is
    // still open, this is false, and the watched value differs from the one seen.
    isDone: (open) => open.length === 0,
    // The first text is for issues that are all solved already, the second for a set that is
    // partly solved or has a changed type or note.
    movedOn: (open) =>
      open.length === 0
        ? 'Đã được cập nhật trước đó.'
        : 'Danh sách vừa được cập nhật. Vui lòng xem lại trước khi xác nhận.',
    news: stockIssueNews,
    send: async () =>
      saysDone(
        await runOperation<ConfirmSolveStockLocationIssueRequestMutation>(mutation, {
          issue_request_multi: ids,
        }),
      ),
  });
}
