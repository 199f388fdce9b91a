import { useOnChange } from '@/components/utils/useOnChange';
import { ticketServices } from '@/data/calls/tickets/ticketServices';
import { useAskAgain } from '@/data/calls/useAskAgain';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { useAppSelector } from '@/store/hooks';

import { TicketActions } from '../../detail/TicketActions';
import { hotline } from '../../kinds/hotline';
import type { HotlineTicket } from './hotlineApi';

interface Props {
  ticket: Pick<HotlineTicket, 'id' | 'apiPermissions'>;
  /** Shows the request as it is now, and the list that it was opened from. */
  onChanged: () => void;
}

const loadTicket = async ({ id }: { id: number }) => (await ticketServices.hotline.getDetail({ id }))?.[0];

/**
 * What the employee may do with a request of the hotline's own service. The main service does it: it knows the same
 * request, and more of it.
 */
export function HotlineActions({ ticket: { id, apiPermissions }, onChanged }: Props) {
  const query = useRestQuery(loadTicket, { id });
  useAskAgain(query);
  const { data: ticket, reload } = query;
  const outcome = useAppSelector(({ requestHotline }) => requestHotline.errorProgress);
  useOnChange(outcome, () => {
    if (outcome?.db_id !== id || outcome.hasError) return;
    reload();
    onChanged();
  });
  return ticket ? (
    <TicketActions
      kind={hotline}
      ticket={{ ...ticket, apiPermissions: apiPermissions ?? [] }}
      onReload={reload}
      staysOpen
    />
  ) : null;
}
