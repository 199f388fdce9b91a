import { graphql } from 'relay-runtime';

import type { ReportOOSEditWarehouseIssueRequest } from '@/__generated__/ReportOOSEditWarehouseIssueRequest.graphql';
import type { getDetailRequestReportOOSQuery } from '@/__generated__/getDetailRequestReportOOSQuery.graphql';
import type { getListRequestReportOOSQuery } from '@/__generated__/getListRequestReportOOSQuery.graphql';

import { postForField } from '../../graphql/postOperation';

const getList = postForField<getListRequestReportOOSQuery>(graphql`
  query getListRequestReportOOSQuery(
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
    storeReportOOSRequest(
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

const getDetail = postForField<getDetailRequestReportOOSQuery>(graphql`
  query getDetailRequestReportOOSQuery($id: Int!) {
    storeReportOOSRequest(id: $id) {
      ...RequestTicketDetail @relay(mask: false)
    }
  }
`);

const update = postForField<ReportOOSEditWarehouseIssueRequest>(graphql`
  mutation ReportOOSEditWarehouseIssueRequest(
    $request: Int!
    $category: Int
    $promise_time: String!
    $note: String
    $priority: Int
  ) {
    editStoreReportOOSRequest(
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

export const outOfStockService = { getList, getDetail, update };
