import { graphql } from 'relay-runtime';

import type { CancelRequestMutation } from '@/__generated__/CancelRequestMutation.graphql';
import type { CompleteContractorMutation } from '@/__generated__/CompleteContractorMutation.graphql';
import type { ConfirmRequestMutation } from '@/__generated__/ConfirmRequestMutation.graphql';
import type { editStoreMaintenanceRequest } from '@/__generated__/editStoreMaintenanceRequest.graphql';
import type { FeedbackContractorMutation } from '@/__generated__/FeedbackContractorMutation.graphql';
import type { getDetailRequestQuery } from '@/__generated__/getDetailRequestQuery.graphql';
import type { getListRequestQuery } from '@/__generated__/getListRequestQuery.graphql';
import type { InformContractorMutation } from '@/__generated__/InformContractorMutation.graphql';
import type { RequestMutation } from '@/__generated__/RequestMutation.graphql';
import type { TicketEdit } from '@/store/tickets/createTicketSlice';

import { postForField } from '../../graphql/postOperation';
import { ticketCall } from './ticketCall';
import type { TicketService } from './TicketService';

export const maintenanceService: TicketService = {
  categories: graphql`
    query storeMaintenanceCategoryQuery($limit: Int, $page: Int) {
      storeMaintenanceCategory(limit: $limit, page: $page) {
        db_id
        name
        description
      }
    }
  `,
  getList: postForField<getListRequestQuery>(graphql`
    query getListRequestQuery(
      $page: Int!
      $limit: Int!
      $status: StoreMaintenanceRequestStatusEnum
      $category_id: Int!
      $store_id: [Int!]!
      $search: String
      $is_expired: Boolean
    ) {
      storeMaintenanceRequest(
        page: $page
        limit: $limit
        status: $status
        category_id: $category_id
        store_id: $store_id
        search: $search
        is_expired: $is_expired
      ) {
        ...RequestTicketRow @relay(mask: false)
      }
    }
  `),
  getDetail: postForField<getDetailRequestQuery>(graphql`
    query getDetailRequestQuery($id: Int!) {
      storeMaintenanceRequest(id: $id) {
        ...RequestTicketDetail @relay(mask: false)
      }
    }
  `),
  create: ticketCall<RequestMutation>(graphql`
    mutation RequestMutation(
      $priority: Int!
      $store: Int!
      $description: String!
      $category: Int!
      $posm_position: String
    ) {
      createStoreMaintenanceRequest(
        priority: $priority
        store: $store
        description: $description
        category: $category
        posm_position: $posm_position
      ) {
        ...CreatedTicket @relay(mask: false)
      }
    }
  `),
  edit: ticketCall<editStoreMaintenanceRequest, keyof TicketEdit>(graphql`
    mutation editStoreMaintenanceRequest(
      $request: Int!
      $category: Int
      $promise_time: String!
      $note: String
      $priority: Int
    ) {
      editStoreMaintenanceRequest(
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
  receive: ticketCall<InformContractorMutation>(graphql`
    mutation InformContractorMutation(
      $type: StoreMaintenanceRequestTypeEnum
      $contractor: Int
      $request: Int!
      $promise_time: String!
      $description: String
      $inventory: [StoreRequestInventoryInput!]
    ) {
      informContractorStoreMaintenanceRequest(
        type: $type
        contractor: $contractor
        request: $request
        promise_time: $promise_time
        description: $description
        inventory: $inventory
      ) {
        ...HandledTicket @relay(mask: false)
      }
    }
  `),
  complete: ticketCall<CompleteContractorMutation>(graphql`
    mutation CompleteContractorMutation($total_price: Float!, $request: Int!, $description: String) {
      completeStoreMaintenanceRequest(
        total_price: $total_price
        request: $request
        description: $description
      ) {
        ...HandledTicket @relay(mask: false)
      }
    }
  `),
  cancel: ticketCall<CancelRequestMutation>(graphql`
    mutation CancelRequestMutation($request: Int!, $description: String) {
      cancelStoreMaintenanceRequest(request: $request, description: $description) {
        db_id
        cancelled_at
      }
    }
  `),
  rate: ticketCall<FeedbackContractorMutation>(graphql`
    mutation FeedbackContractorMutation($request: Int!, $rate: Int!, $description: String) {
      feedbackStoreMaintenanceRequest(request: $request, rate: $rate, description: $description) {
        db_id
        description
      }
    }
  `),
  confirm: ticketCall<ConfirmRequestMutation>(graphql`
    mutation ConfirmRequestMutation($request: Int!, $description: String) {
      confirmStoreMaintenanceRequest(request: $request, description: $description) {
        db_type
      }
    }
  `),
};
