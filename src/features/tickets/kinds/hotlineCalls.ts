import { graphql } from 'relay-runtime';

import type { CancelRequestHotlineMutation } from '@/__generated__/CancelRequestHotlineMutation.graphql';
import type { CompleteContractorForHotlineMutation } from '@/__generated__/CompleteContractorForHotlineMutation.graphql';
import type { FeedbackContractorHotlineMutation } from '@/__generated__/FeedbackContractorHotlineMutation.graphql';
import type { InformContractorHotlineMutation } from '@/__generated__/InformContractorHotlineMutation.graphql';
import type { RequestHotlineMutation } from '@/__generated__/RequestHotlineMutation.graphql';

import type { TicketCalls } from '../TicketKind';
import { ticketCall } from './ticketCall';

export const hotlineCategories = graphql`
  query storeSupportHotlineCategoryQuery($limit: Int, $page: Int) {
    storeSupportHotlineCategory(limit: $limit, page: $page) {
      db_id
      name
    }
  }
`;

export const hotlineCalls: TicketCalls = {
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
