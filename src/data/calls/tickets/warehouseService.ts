import { graphql } from 'relay-runtime';

import type { WHEditWarehouseIssueRequest } from '@/__generated__/WHEditWarehouseIssueRequest.graphql';
import type { getDetailRequestWHQuery } from '@/__generated__/getDetailRequestWHQuery.graphql';
import type { getListRequestWHQuery } from '@/__generated__/getListRequestWHQuery.graphql';

import { postForField } from '../../graphql/postOperation';

const getList = postForField<getListRequestWHQuery>(graphql`
  query getListRequestWHQuery(
    $page: Int
    $limit: Int
    $status: StoreMaintenanceRequestStatusEnum
    $category_id: Int
    $store_id: [Int]
    $code_like: String
    $created_at_greater_than_equal: String
    $created_at_less_than_equal: String
  ) {
    warehouseIssueRequest(
      page: $page
      limit: $limit
      status: $status
      category_id: $category_id
      store_id: $store_id
      code_like: $code_like
      created_at_greater_than_equal: $created_at_greater_than_equal
      created_at_less_than_equal: $created_at_less_than_equal
    ) {
      ...RequestTicketRow @relay(mask: false)
    }
  }
`);

const getDetail = postForField<getDetailRequestWHQuery>(graphql`
  query getDetailRequestWHQuery($id: Int!) {
    warehouseIssueRequest(id: $id) {
      ...RequestTicketDetail @relay(mask: false)
    }
  }
`);

const update = postForField<WHEditWarehouseIssueRequest>(graphql`
  mutation WHEditWarehouseIssueRequest(
    $request: Int!
    $category: Int
    $promise_time: String!
    $note: String
    $priority: Int
  ) {
    editWarehouseIssueRequest(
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

export const warehouseService = { getList, getDetail, update };
