import { graphql } from 'relay-runtime';

import type { CancelRequestWHMutation } from '@/__generated__/CancelRequestWHMutation.graphql';
import type { CompleteContractorForWHMutation } from '@/__generated__/CompleteContractorForWHMutation.graphql';
import type { FeedbackContractorWHMutation } from '@/__generated__/FeedbackContractorWHMutation.graphql';
import type { getDetailRequestWHQuery } from '@/__generated__/getDetailRequestWHQuery.graphql';
import type { getListRequestWHQuery } from '@/__generated__/getListRequestWHQuery.graphql';
import type { InformContractorWHMutation } from '@/__generated__/InformContractorWHMutation.graphql';
import type { RequestWHMutation } from '@/__generated__/RequestWHMutation.graphql';
import type { WHEditWarehouseIssueRequest } from '@/__generated__/WHEditWarehouseIssueRequest.graphql';
import type { TicketEdit } from '@/store/tickets/createTicketSlice';

import { postForField } from '../../graphql/postOperation';
import { ticketCall } from './ticketCall';
import type { TicketService } from './TicketService';

export const warehouseService: TicketService = {
  categories: graphql`
    query warehouseIssueCategoryQuery($limit: Int, $page: Int) {
      warehouseIssueCategory(limit: $limit, page: $page) {
        db_id
        name
      }
    }
  `,
  getList: postForField<getListRequestWHQuery>(graphql`
    query getListRequestWHQuery(
      $page: Int!
      $limit: Int!
      $status: StoreMaintenanceRequestStatusEnum
      $category_id: Int!
      $store_id: [Int!]!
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
  `),
  getDetail: postForField<getDetailRequestWHQuery>(graphql`
    query getDetailRequestWHQuery($id: Int!) {
      warehouseIssueRequest(id: $id) {
        ...RequestTicketDetail @relay(mask: false)
      }
    }
  `),
  create: ticketCall<RequestWHMutation>(graphql`
    mutation RequestWHMutation($priority: Int!, $store: Int!, $description: String!, $category: Int!) {
      createWarehouseIssueRequest(
        priority: $priority
        store: $store
        description: $description
        category: $category
      ) {
        ...CreatedTicket @relay(mask: false)
      }
    }
  `),
  edit: ticketCall<WHEditWarehouseIssueRequest, keyof TicketEdit>(graphql`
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
  `),
  receive: ticketCall<InformContractorWHMutation>(graphql`
    mutation InformContractorWHMutation(
      $type: StoreMaintenanceRequestTypeEnum
      $contractor: Int
      $request: Int!
      $promise_time: String!
      $description: String
    ) {
      informContractorWarehouseIssueRequest(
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
  complete: ticketCall<CompleteContractorForWHMutation>(graphql`
    mutation CompleteContractorForWHMutation($total_price: Float!, $request: Int!, $description: String) {
      completeWarehouseIssueRequest(total_price: $total_price, request: $request, description: $description) {
        ...HandledTicket @relay(mask: false)
      }
    }
  `),
  cancel: ticketCall<CancelRequestWHMutation>(graphql`
    mutation CancelRequestWHMutation($request: Int!, $description: String) {
      cancelWarehouseIssueRequest(request: $request, description: $description) {
        db_id
        cancelled_at
      }
    }
  `),
  rate: ticketCall<FeedbackContractorWHMutation>(graphql`
    mutation FeedbackContractorWHMutation($request: Int!, $rate: Int!, $description: String) {
      feedbackWarehouseIssueRequest(request: $request, rate: $rate, description: $description) {
        db_id
        description
      }
    }
  `),
};
