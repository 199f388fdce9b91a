/*
 * Holds the GraphQL side of BI requests: the query behind both list and detail, the mutation that
 * creates a request, and the news that links the pages. The screens use the query through hooks,
 * while loadRequests and createRequest run as plain functions for the send form.
 */
import { graphql } from 'relay-runtime';

import type { BiReportRequestsQuery } from '@/__generated__/BiReportRequestsQuery.graphql';
import type { CreateBiReportRequestMutation } from '@/__generated__/CreateBiReportRequestMutation.graphql';
import { operation } from '@/data/graphql/operation';
import type { Place } from '@/data/once/newestFirst';
import { newsOf } from '@/data/once/newsOf';
import { ServiceError } from '@/data/ServiceError';
import type { RowOf } from '@/store/kit/RowOf';

/** What the employee has asked the BI team for: page by page, or one request by its `db_id`. */
export const biReportRequestsQuery = graphql`
  query BiReportRequestsQuery($page: Int, $limit: Int, $id: Int) {
    biReportRequests(page: $page, limit: $limit, id: $id) {
      id
      db_id
      code
      title
      content
      status
      created_at
      requester {
        name
        department
        email
      }
      statusTrackings {
        id
        db_id
        created_at
        status
      }
    }
  }
`;

export type BiReportRequest = RowOf<BiReportRequestsQuery, 'biReportRequests'>;

/** How far a request has come, as its page finds out. */
export const biRequestNews = newsOf<BiReportRequest>();

type NewBiRequest = CreateBiReportRequestMutation['variables'];
/**
 * The fields shared by a listed request and a freshly created one: db_id to identify it, title and
 * content to compare with what was sent.
 */
type CreatedBiRequest = Pick<BiReportRequest, 'db_id' | 'title' | 'content'>;

const ask = operation<BiReportRequestsQuery>(biReportRequestsQuery);

/**
 * The place supplies the query's variables. A missing list becomes an empty one and null entries
 * are dropped, so callers can read db_id, title and content from every row.
 */
export const loadRequests = async (place: Place): Promise<readonly CreatedBiRequest[]> =>
  ((await ask(place)).biReportRequests ?? []).filter((request) => request != null);

const create = operation<CreateBiReportRequestMutation>(graphql`
  mutation CreateBiReportRequestMutation($title: String!, $content: String!) {
    createBiReportRequest(title: $title, content: $content) {
      id
      db_id
      code
      title
      content
      status
    }
  }
`);

export async function createRequest(request: NewBiRequest): Promise<CreatedBiRequest> {
  const { createBiReportRequest: created } = await create(request);
  // An answer without the created request counts as a failure; otherwise the form would report
  // success with nothing to show for it.
  if (!created) throw new ServiceError();
  return created;
}
