import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { newsOf } from '@/data/once/newsOf';

import type { HotlineTicket, HotlineTicketProduct } from './hotlineApi';

interface Changed extends HotlineTicket {
  /** Told where they may have changed with it. */
  products?: readonly HotlineTicketProduct[];
}

/** How screens hear of a request that the hotline's own service has changed. */
export const hotlineNews = newsOf<Changed>();

// The main service has the same request: whoever shows that one loads it again.
hotlineNews.listen(() => ticketNews.hotline.tell());
