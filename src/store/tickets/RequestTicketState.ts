import type { MissingProducts$data } from '@/__generated__/MissingProducts.graphql';
import type { RequestTicketDetail$data } from '@/__generated__/RequestTicketDetail.graphql';
import type { RequestTicketRow$data } from '@/__generated__/RequestTicketRow.graphql';
import type { RequestStatus } from '@/config/requestStatus';

import type { ListSliceState } from '../lists/createListSlice';
import type { OutcomeRecord } from '../OutcomeRecord';
import type { ListFilters } from '../user/ticketFilter';

export type RequestTicketRow = Omit<RequestTicketRow$data, ' $fragmentType'>;
export type RequestTicketDetail = Omit<RequestTicketDetail$data, ' $fragmentType'> &
  Partial<Pick<MissingProducts$data, 'storeMaintenanceItems'>>;

/** How an action on one ticket ended. */
type TicketOutcome = OutcomeRecord & { db_id: number };

/** What the list, detail and action screens of one kind of request ticket work with. */
export interface RequestTicketState extends ListSliceState<RequestTicketRow>, Partial<ListFilters> {
  /** A detail load is under way. */
  initComponent: boolean;
  /** A newly applied filter waits for its reload. */
  isFilter?: boolean;
  /** The ticket that was loaded last: it may be another one's than the screen's until the load has ended. */
  detail: RequestTicketDetail | null;
  showModal: boolean;
  /** The status chip: -1 for all, 0 to 4 for the statuses of a ticket. */
  statusSelected: RequestStatus;
  showModalFilter: boolean;
  isApplyFilter: boolean;
  /** How creating, changing and completing a ticket ended, where a worker did it. Screens hear of it by `ticketNews`. */
  errorCreate: TicketOutcome | null;
  errorProgress: TicketOutcome | null;
  errorComplete: TicketOutcome | null;
  errorDetail: OutcomeRecord | null;
}
