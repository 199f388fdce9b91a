import { graphql } from 'relay-runtime';

import type { CancelRequestHotlineMutation } from '@/__generated__/CancelRequestHotlineMutation.graphql';
import type { CompleteContractorForHotlineMutation } from '@/__generated__/CompleteContractorForHotlineMutation.graphql';
import type { FeedbackContractorHotlineMutation } from '@/__generated__/FeedbackContractorHotlineMutation.graphql';
import type { getDetailRequestHotlineQuery } from '@/__generated__/getDetailRequestHotlineQuery.graphql';
import type { getListRequestHotlineQuery } from '@/__generated__/getListRequestHotlineQuery.graphql';
import type { HotlineEditWarehouseIssueRequest } from '@/__generated__/HotlineEditWarehouseIssueRequest.graphql';
import type { InformContractorHotlineMutation } from '@/__generated__/InformContractorHotlineMutation.graphql';
import type { RequestHotlineMutation } from '@/__generated__/RequestHotlineMutation.graphql';
import type { TicketEdit } from '@/store/tickets/createTicketSlice';

import { postForField } from '../../graphql/postOperation';
import { ticketCall } from './ticketCall';
import type { TicketService } from './TicketService';

export const hotlineService: TicketService = {
  categories: graphql`
    query storeSupportHotlineCategoryQuery($limit: Int, $page: Int) {
      storeSupportHotlineCategory(limit: $limit, page: $page) {
        db_id
        name
      }
    }
  `,
  getList: postForField<getListRequestHotlineQuery>(graphql`
    query getListRequestHotlineQuery(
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
  `),
  getDetail: postForField<getDetailRequestHotlineQuery>(graphql`
    query getDetailRequestHotlineQuery($id: Int!) {
      storeSupportHotlineRequest(id: $id) {
        ...RequestTicketDetail @relay(mask: false)
      }
    }
  `),
  create: ticketCall<RequestHotlineMutation>(graphql`
    mutation RequestHotlineMutation($priority: Int!, $store: Int!, $description: String!, $category: Int!) {
      createStoreSupportHotlineRequest(
        priority: $priority
        store: $store
        description: $description
        category: $category
      ) {
        ...CreatedTicket @relay(mask: false)
      }
    }
  `),
  edit: ticketCall<HotlineEditWarehouseIssueRequest, keyof TicketEdit>(graphql`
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
  `),
  receive: ticketCall<InformContractorHotlineMutation>(graphql`
    mutation InformContractorHotlineMutation(
      $type: StoreMaintenanceRequestTypeEnum
      $contractor: Int
      $request: Int!
      $promise_time: String!
      $description: String
    ) {
      informContractorStoreSupportHotlineRequest(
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
  complete: ticketCall<CompleteContractorForHotlineMutation>(graphql`
    mutation CompleteContractorForHotlineMutation(
      $total_price: Float!
      $request: Int!
      $description: String
    ) {
      completeStoreSupportHotlineRequest(
        total_price: $total_price
        request: $request
        description: $description
      ) {
        ...HandledTicket @relay(mask: false)
      }
    }
  `),
  cancel: ticketCall<CancelRequestHotlineMutation>(graphql`
    mutation CancelRequestHotlineMutation($request: Int!, $description: String) {
      cancelStoreSupportHotlineRequest(request: $request, description: $description) {
        db_id
        cancelled_at
      }
    }
  `),
  rate: ticketCall<FeedbackContractorHotlineMutation>(graphql`
    mutation FeedbackContractorHotlineMutation($request: Int!, $rate: Int!, $description: String) {
      feedbackStoreSupportHotlineRequest(request: $request, rate: $rate, description: $description) {
        db_id
        description
      }
    }
  `),
};
