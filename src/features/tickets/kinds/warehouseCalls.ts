import { graphql } from 'relay-runtime';

import type { CancelRequestWHMutation } from '@/__generated__/CancelRequestWHMutation.graphql';
import type { CompleteContractorForWHMutation } from '@/__generated__/CompleteContractorForWHMutation.graphql';
import type { FeedbackContractorWHMutation } from '@/__generated__/FeedbackContractorWHMutation.graphql';
import type { InformContractorWHMutation } from '@/__generated__/InformContractorWHMutation.graphql';
import type { RequestWHMutation } from '@/__generated__/RequestWHMutation.graphql';

import type { TicketCalls } from '../TicketKind';
import { ticketCall } from './ticketCall';

export const warehouseCategories = graphql`
  query warehouseIssueCategoryQuery($limit: Int, $page: Int) {
    warehouseIssueCategory(limit: $limit, page: $page) {
      db_id
      name
    }
  }
`;

export const warehouseCalls: TicketCalls = {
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
