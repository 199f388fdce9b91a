import type { ComponentProps } from 'react';

import { dateText } from '@/components/utils/dateText';
import { hotlineStatusOf } from '@/config/hotlineStatus';

import { TicketHistory } from '../TicketHistory';

/** What happened to a request to the hotline, which has statuses of its own. */
export const HotlineHistory = ({
  ticket,
  steps,
}: Pick<ComponentProps<typeof TicketHistory>, 'ticket' | 'steps'>) => (
  <TicketHistory
    ticket={ticket}
    steps={steps.map(
      (step) => step && { ...step, status: hotlineStatusOf(step.db_status).name || step.status },
    )}
    timeOf={(time) => dateText(time, 'DD-MM-YYYY HH:mm')}
  />
);
