import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { newsOf } from '@/data/once/newsOf';

import type { HotlineTicket } from './hotlineApi';

/** How screens hear of a request that the hotline's own service has changed. */
export const hotlineNews = newsOf<HotlineTicket>();

// The main service has the same request: whoever shows that one loads it again.
hotlineNews.listen(() => ticketNews.hotline.tell());
