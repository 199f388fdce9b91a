/*
 * Holds the queries for leave requests, a paged list and a single request for each of two sides:
 * the employee's own and the managed ones. The sides have different root fields and fragments. The
 * list queries are exported to be run elsewhere, while those by id are run through
 * askLeaveRequest, which picks one by side.
 */
import { graphql } from 'relay-runtime';

import type { ManageStoreDateOffRequestDetailQuery } from '@/__generated__/ManageStoreDateOffRequestDetailQuery.graphql';
import type { ManageStoreDateOffRequestQuery } from '@/__generated__/ManageStoreDateOffRequestQuery.graphql';
import type { StoreDateOffRequestDetailQuery } from '@/__generated__/StoreDateOffRequestDetailQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { RowOf } from '@/store/kit/RowOf';

export const ownRequestsQuery = graphql`
  query StoreDateOffRequestQuery($page: Int, $limit: Int) {
    storeDateOffRequest(limit: $limit, page: $page) {
      ...LeaveFields @relay(mask: false)
      created_at
    }
  }
`;

/**
 * No variable is required, so a caller can page through everything or add just the filters it has.
 */
export const managedRequestsQuery = graphql`
  query ManageStoreDateOffRequestQuery(
    $page: Int
    $limit: Int
    $employee_id_like: String
    $status: StoreDateOffRequestStatusEnum
    $verify_status: StoreDateOffRequestVerifyStatusEnum
    $date_off_greater_than_equal: String
    $date_off_less_than_equal: String
  ) {
    manageStoreDateOffRequest(
      limit: $limit
      page: $page
      employee_id_like: $employee_id_like
      status: $status
      verify_status: $verify_status
      date_off_greater_than_equal: $date_off_greater_than_equal
      date_off_less_than_equal: $date_off_less_than_equal
    ) {
      ...ManagedLeaveFields @relay(mask: false)
      created_at
    }
  }
`;

/**
 * Uses the same root field as the list, with an id in place of a page. The answer is therefore
 * still a list, even for one request.
 */
const ownRequestQuery = graphql`
  query StoreDateOffRequestDetailQuery($id: Int) {
    storeDateOffRequest(id: $id) {
      ...LeaveFields @relay(mask: false)
      created_at
    }
  }
`;

const managedRequestQuery = graphql`
  query ManageStoreDateOffRequestDetailQuery($id: Int) {
    manageStoreDateOffRequest(id: $id) {
      ...ManagedLeaveFields @relay(mask: false)
      created_at
    }
  }
`;

/**
 * askLeaveRequest returns managed rows under this type too, so the compiler demands that the
 * managed fields fit it.
 */
export type LeaveRequest = RowOf<StoreDateOffRequestDetailQuery, 'storeDateOffRequest'>;
export type ManagedLeaveRequest = RowOf<ManageStoreDateOffRequestQuery, 'manageStoreDateOffRequest'>;

/** Whose eyes look at a request: those of the employee who wants to go, or of a manager. */
export type LeaveSide = 'own' | 'managed';

/** A request as it is at this moment; null where there is none, or none that this side may see. */
export async function askLeaveRequest(side: LeaveSide, id: number): Promise<LeaveRequest | null> {
  const requests =
    side === 'own'
      ? (await runOperation<StoreDateOffRequestDetailQuery>(ownRequestQuery, { id })).storeDateOffRequest
      : (await runOperation<ManageStoreDateOffRequestDetailQuery>(managedRequestQuery, { id }))
          .manageStoreDateOffRequest;
  // A null answer and an empty list both end as null. A failure of runOperation isn't caught here
  // and reaches the caller.
  return requests?.[0] ?? null;
}
