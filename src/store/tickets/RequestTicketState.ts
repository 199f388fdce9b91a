import type { RequestTicketDetail$data } from '@/__generated__/RequestTicketDetail.graphql';
import type { RequestTicketRow$data } from '@/__generated__/RequestTicketRow.graphql';

import type { ListSliceState } from '../lists/createListSlice';
import type { OutcomeRecord } from '../OutcomeRecord';
import type { ListFilters } from '../user/userSlice';

export type RequestTicketRow = Omit<RequestTicketRow$data, ' $fragmentType'>;
export type RequestTicketDetail = Omit<RequestTicketDetail$data, ' $fragmentType'>;

/** What the list, detail and action screens of one kind of request ticket work with. */
export interface RequestTicketState extends ListSliceState<RequestTicketRow>, Partial<ListFilters> {
  /** A detail load is under way. */
  initComponent: boolean;
  /** A newly applied filter waits for its reload. */
  isFilter?: boolean;
  detail: RequestTicketDetail | null;
  showModal: boolean;
  /** The status chip: -1 for all, 0 to 4 for the statuses of a ticket. */
  statusSelected: number;
  showModalFilter: boolean;
  isApplyFilter: boolean;
  /** How creating, changing and completing a ticket ended; the list starts again after a success. */
  errorCreate: OutcomeRecord | null;
  errorProgress: OutcomeRecord | null;
  errorComplete: OutcomeRecord | null;
  errorDetail: OutcomeRecord | null;
}
