import { graphql } from 'relay-runtime';

import type { HotlineEditWarehouseIssueRequest } from '@/__generated__/HotlineEditWarehouseIssueRequest.graphql';
import type { getDetailRequestHotlineQuery } from '@/__generated__/getDetailRequestHotlineQuery.graphql';
import type { getListRequestHotlineQuery } from '@/__generated__/getListRequestHotlineQuery.graphql';

import { postForField } from '../../graphql/postOperation';

const getList = postForField<getListRequestHotlineQuery>(graphql`
  query getListRequestHotlineQuery(
    $page: Int
    $limit: Int
    $status: StoreMaintenanceRequestStatusEnum
    $category_id: Int
    $store_id: [Int]
    $code_like: String
    $created_at_greater_than_equal: String
    $created_at_less_than_equal: String
    $feedbacked: Boolean
  ) {
    storeSupportHotlineRequest(
      page: $page
      limit: $limit
      status: $status
      category_id: $category_id
      store_id: $store_id
      code_like: $code_like
      created_at_greater_than_equal: $created_at_greater_than_equal
      created_at_less_than_equal: $created_at_less_than_equal
      feedbacked: $feedbacked
    ) {
      ...RequestTicketRow @relay(mask: false)
    }
  }
`);

const getDetail = postForField<getDetailRequestHotlineQuery>(graphql`
  query getDetailRequestHotlineQuery($id: Int!) {
    storeSupportHotlineRequest(id: $id) {
      ...RequestTicketDetail @relay(mask: false)
    }
  }
`);

const update = postForField<HotlineEditWarehouseIssueRequest>(graphql`
  mutation HotlineEditWarehouseIssueRequest(
    $request: Int!
    $category: Int
    $promise_time: String!
    $note: String
    $priority: Int
  ) {
    editStoreSupportHotlineRequest(
      request: $request
      category: $category
      promise_time: $promise_time
      note: $note
      priority: $priority
    ) {
      ...EditedTicket @relay(mask: false)
    }
  }
`);

export const hotlineService = { getList, getDetail, update };
