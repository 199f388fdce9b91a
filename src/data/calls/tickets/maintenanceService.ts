import { graphql } from 'relay-runtime';

import type { editStoreMaintenanceRequest } from '@/__generated__/editStoreMaintenanceRequest.graphql';
import type { getDetailRequestQuery } from '@/__generated__/getDetailRequestQuery.graphql';
import type { getListRequestQuery } from '@/__generated__/getListRequestQuery.graphql';

import { postForField } from '../../graphql/postOperation';

const getList = postForField<getListRequestQuery>(graphql`
  query getListRequestQuery(
    $page: Int
    $limit: Int
    $status: StoreMaintenanceRequestStatusEnum
    $category_id: Int
    $store_id: [Int]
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
`);

const getDetail = postForField<getDetailRequestQuery>(graphql`
  query getDetailRequestQuery($id: Int!) {
    storeMaintenanceRequest(id: $id) {
      ...RequestTicketDetail @relay(mask: false)
    }
  }
`);

const update = postForField<editStoreMaintenanceRequest>(graphql`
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
`);

export const maintenanceService = { getList, getDetail, update };
