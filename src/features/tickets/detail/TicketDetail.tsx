import { BarFrame } from '@/components/frame/BarFrame';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingData } from '@/components/states/LoadingData';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useRoute } from '@/navigation/useRoute';

import type { TicketKind } from '../TicketKind';
import { TicketActions } from './TicketActions';
import { TicketBody } from './TicketBody';
import { useTicketDetail } from './useTicketDetail';

/** One request, and what the employee may do with it. */
export function TicketDetail({ kind }: { kind: TicketKind }) {
  const { db_id } = useRoute<'RequestDetail'>().params;
  const { data: ticket, isLoading, error, reload } = useTicketDetail(kind.name, db_id);

  function insteadOfTicket() {
    if (isLoading) return <LoadingData />;
    return error ? <LoadFailed error={error} onRetry={reload} /> : <EmptyView />;
  }

  return (
    <BarFrame
      title={kind.detail.title}
      rightView={ticket ? <TicketActions kind={kind} ticket={ticket} /> : null}
    >
      {ticket && error && !isAlreadyShown(error) ? <LoadFailedRow hasInset onRetry={reload} /> : null}
      {ticket ? <TicketBody ticket={ticket} look={kind.detail} /> : insteadOfTicket()}
    </BarFrame>
  );
}
