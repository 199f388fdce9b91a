import { graphql } from 'relay-runtime';

import type { CSEditWarehouseIssueRequest } from '@/__generated__/CSEditWarehouseIssueRequest.graphql';
import { customerServiceTickets } from '@/store/tickets/ticketSlices';

import { postForField } from '../../graphql/postOperation';
import { getDetail, getList } from './requestHotlineWorkers';
import { ticketWorkers } from './ticketWorkers';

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

export const requestCSWorkers = ticketWorkers(customerServiceTickets.common, { getList, getDetail, update });
