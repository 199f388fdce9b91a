import { graphql } from 'relay-runtime';

import type { CancelRequestReportOOSMutation } from '@/__generated__/CancelRequestReportOOSMutation.graphql';
import type { CompleteContractorForReportOOSMutation } from '@/__generated__/CompleteContractorForReportOOSMutation.graphql';
import type { FeedbackContractorReportOOSMutation } from '@/__generated__/FeedbackContractorReportOOSMutation.graphql';
import type { InformContractorReportOOSMutation } from '@/__generated__/InformContractorReportOOSMutation.graphql';
import type { RequestSupportOOSMutation } from '@/__generated__/RequestSupportOOSMutation.graphql';

import type { TicketCalls } from '../TicketKind';
import { ticketCall } from './ticketCall';

export const outOfStockCategories = graphql`
  query storeReportOOSCategoryQuery($limit: Int, $page: Int) {
    storeReportOOSCategory(limit: $limit, page: $page) {
      db_id
      name
    }
  }
`;

export const outOfStockCalls: TicketCalls = {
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
