import { graphql } from 'relay-runtime';

import type { CancelRequestReportOOSMutation } from '@/__generated__/CancelRequestReportOOSMutation.graphql';
import type { CompleteContractorForReportOOSMutation } from '@/__generated__/CompleteContractorForReportOOSMutation.graphql';
import type { FeedbackContractorReportOOSMutation } from '@/__generated__/FeedbackContractorReportOOSMutation.graphql';
import type { getDetailRequestReportOOSQuery } from '@/__generated__/getDetailRequestReportOOSQuery.graphql';
import type { getListRequestReportOOSQuery } from '@/__generated__/getListRequestReportOOSQuery.graphql';
import type { InformContractorReportOOSMutation } from '@/__generated__/InformContractorReportOOSMutation.graphql';
import type { ReportOOSEditWarehouseIssueRequest } from '@/__generated__/ReportOOSEditWarehouseIssueRequest.graphql';
import type { RequestSupportOOSMutation } from '@/__generated__/RequestSupportOOSMutation.graphql';
import type { TicketEdit } from '@/store/tickets/createTicketSlice';

import { postForField } from '../../graphql/postOperation';
import { ticketCall } from './ticketCall';
import type { TicketService } from './TicketService';

export const outOfStockService: TicketService = {
  categories: graphql`
    query storeReportOOSCategoryQuery($limit: Int, $page: Int) {
      storeReportOOSCategory(limit: $limit, page: $page) {
        db_id
        name
      }
    }
  `,
  getList: postForField<getListRequestReportOOSQuery>(graphql`
    query getListRequestReportOOSQuery(
      $page: Int!
      $limit: Int!
      $status: StoreMaintenanceRequestStatusEnum
      $category_id: Int!
      $store_id: [Int!]!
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
  `),
  getDetail: postForField<getDetailRequestReportOOSQuery>(graphql`
    query getDetailRequestReportOOSQuery($id: Int!) {
      storeReportOOSRequest(id: $id) {
        ...RequestTicketDetail @relay(mask: false)
        ...MissingProducts @relay(mask: false)
      }
    }
  `),
  create: ticketCall<RequestSupportOOSMutation>(graphql`
    mutation RequestSupportOOSMutation(
      $priority: Int!
      $store: Int!
      $description: String!
      $category: Int!
      $items: [StoreReportOOSItemInput!]
    ) {
      createStoreReportOOSRequest(
        priority: $priority
        store: $store
        description: $description
        category: $category
        items: $items
      ) {
        ...CreatedTicket @relay(mask: false)
      }
    }
  `),
  edit: ticketCall<ReportOOSEditWarehouseIssueRequest, keyof TicketEdit>(graphql`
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
  `),
  receive: ticketCall<InformContractorReportOOSMutation>(graphql`
    mutation InformContractorReportOOSMutation(
      $type: StoreMaintenanceRequestTypeEnum
      $contractor: Int
      $request: Int!
      $promise_time: String!
      $description: String
    ) {
      informContractorStoreReportOOSRequest(
        type: $type
        contractor: $contractor
        request: $request
        promise_time: $promise_time
        description: $description
      ) {
        ...HandledTicket @relay(mask: false)
      }
    }
  `),
  complete: ticketCall<CompleteContractorForReportOOSMutation>(graphql`
    mutation CompleteContractorForReportOOSMutation(
      $total_price: Float!
      $request: Int!
      $description: String
    ) {
      completeStoreReportOOSRequest(total_price: $total_price, request: $request, description: $description) {
        ...HandledTicket @relay(mask: false)
      }
    }
  `),
  cancel: ticketCall<CancelRequestReportOOSMutation>(graphql`
    mutation CancelRequestReportOOSMutation($request: Int!, $description: String) {
      cancelStoreReportOOSRequest(request: $request, description: $description) {
        db_id
        cancelled_at
      }
    }
  `),
  rate: ticketCall<FeedbackContractorReportOOSMutation>(graphql`
    mutation FeedbackContractorReportOOSMutation($request: Int!, $rate: Int!, $description: String) {
      feedbackStoreReportOOSRequest(request: $request, rate: $rate, description: $description) {
        db_id
        description
      }
    }
  `),
};
