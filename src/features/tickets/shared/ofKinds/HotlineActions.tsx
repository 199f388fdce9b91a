import { hotlineService } from '@/data/calls/tickets/hotlineService';
import { ticketNews } from '@/data/calls/tickets/ticketNews';
import { useAskAgain } from '@/data/calls/useAskAgain';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useReturn } from '@/navigation/useReturn';

import { TicketActions } from '../../detail/TicketActions';
import { hotline } from '../../kinds/hotline';
import type { HotlineTicket } from '../hotline/hotlineApi';

const loadTicket = async ({ id }: { id: number }) => (await hotlineService.getDetail({ id }))?.[0];

/**
 * What the employee may do with a request of the hotline's own service. The main service does it: it knows the same
 * request, and more of it.
 */
export function HotlineActions({
  ticket: { id, apiPermissions },
}: {
  ticket: Pick<HotlineTicket, 'id' | 'apiPermissions'>;
}) {
  const query = useCallQuery(loadTicket, { id });
  useAskAgain(query);
  const { data: ticket, reload, takeOver } = query;
  useReturn(reload);
  useNews(ticketNews.hotline, (changed) => {
    if (!changed) reload();
    else if (changed.db_id === id) takeOver(changed);
  });
  return ticket ? (
    <TicketActions kind={hotline} ticket={{ ...ticket, apiPermissions: apiPermissions ?? [] }} staysOpen />
  ) : null;
}
