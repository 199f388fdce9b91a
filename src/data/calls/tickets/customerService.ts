import { graphql } from 'relay-runtime';

import type { CSEditWarehouseIssueRequest } from '@/__generated__/CSEditWarehouseIssueRequest.graphql';

import { postForField } from '../../graphql/postOperation';
import { hotlineService } from './hotlineService';

const update = postForField<CSEditWarehouseIssueRequest>(graphql`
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
`);

/** Customer-service requests are read like the hotline's. */
export const customerService = { ...hotlineService, update };
