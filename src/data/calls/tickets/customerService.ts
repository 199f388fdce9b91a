import { graphql } from 'relay-runtime';

import type { CancelRequestCSMutation } from '@/__generated__/CancelRequestCSMutation.graphql';
import type { CompleteContractorForCSMutation } from '@/__generated__/CompleteContractorForCSMutation.graphql';
import type { CSEditWarehouseIssueRequest } from '@/__generated__/CSEditWarehouseIssueRequest.graphql';
import type { FeedbackContractorCSMutation } from '@/__generated__/FeedbackContractorCSMutation.graphql';
import type { InformContractorCSMutation } from '@/__generated__/InformContractorCSMutation.graphql';
import type { RequestCSMutation } from '@/__generated__/RequestCSMutation.graphql';
import type { TicketEdit } from '@/store/tickets/createTicketSlice';

import { hotlineService } from './hotlineService';
import { ticketCall } from './ticketCall';
import type { TicketService } from './TicketService';

/** Customer-service requests are read like the hotline's. */
export const customerService: TicketService = {
  ...hotlineService,
  create: ticketCall<RequestCSMutation>(graphql`
    mutation RequestCSMutation($priority: Int!, $store: Int!, $description: String!, $category: Int!) {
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
  edit: ticketCall<CSEditWarehouseIssueRequest, keyof TicketEdit>(graphql`
    mutation CSEditWarehouseIssueRequest(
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
  receive: ticketCall<InformContractorCSMutation>(graphql`
    mutation InformContractorCSMutation(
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
  complete: ticketCall<CompleteContractorForCSMutation>(graphql`
    mutation CompleteContractorForCSMutation($total_price: Float!, $request: Int!, $description: String) {
      completeStoreSupportHotlineRequest(
        total_price: $total_price
        request: $request
        description: $description
      ) {
        ...HandledTicket @relay(mask: false)
      }
    }
  `),
  cancel: ticketCall<CancelRequestCSMutation>(graphql`
    mutation CancelRequestCSMutation($request: Int!, $description: String) {
      cancelStoreSupportHotlineRequest(request: $request, description: $description) {
        db_id
        cancelled_at
      }
    }
  `),
  rate: ticketCall<FeedbackContractorCSMutation>(graphql`
    mutation FeedbackContractorCSMutation($request: Int!, $rate: Int!, $description: String) {
      feedbackStoreSupportHotlineRequest(request: $request, rate: $rate, description: $description) {
        db_id
        description
      }
    }
  `),
};
