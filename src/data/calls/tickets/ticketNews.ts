import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import type { TicketKindName } from '@/store/user/ticketFilter';

import { newsOf, type News } from '../../once/newsOf';

/** The hotline's service keeps the requests of customers too: whoever shows one list may show what the other changes. */
const hotline = newsOf<RequestTicketDetail>();

/** How lists, details and steps hear of what has become of a request ticket. */
export const ticketNews: Record<TicketKindName, News<RequestTicketDetail>> = {
  maintenance: newsOf(),
  warehouse: newsOf(),
  hotline,
  outOfStock: newsOf(),
  customerService: hotline,
};
