import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { STATUS_MAINTAIN } from '@/config/maintenanceStatus';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { GetMeRestApi } from '@/data/calls/GetMeRestApi';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { TicketTalk } from '@/features/tickets/shared/comments/TicketTalk';
import { useTicketComments } from '@/features/tickets/shared/comments/useTicketComments';
import { useRoute } from '@/navigation/useRoute';

import { DetailTicketApi, ListTrackingApi, maintenanceComments } from '../maintenanceApi';
import type { MaintenanceTicket } from '../MaintenanceTicket';
import { allowedActions } from './allowedActions';
import { MaintainActions } from './MaintainActions';
import { MaintainContent } from './MaintainContent';
import { MaintainHistory } from './MaintainHistory';

export interface MaintainDetailParams {
  /** A notification knows nothing but the id. */
  item: Pick<MaintenanceTicket, 'id'>;
  /** Shows the list behind as it is now. */
  getRefresh?: () => void;
}

const closed: readonly number[] = [STATUS_MAINTAIN.STATUS_STORE_CONFIRM, STATUS_MAINTAIN.STATUS_CANCELLED];

/** One ticket, and what the employee may do with it. */
export function StoreMaintainDetailNewScreen() {
  const { item, getRefresh } = useRoute<'STORE_MAINTAIN_DETAIL_NEW_SCREEN'>().params;
  const ticket = useRestQuery(DetailTicketApi, { id: item.id });
  const history = useRestQuery(ListTrackingApi, { ticket_id: item.id });
  const user = useRestQuery(GetMeRestApi, {});
  const comments = useTicketComments(maintenanceComments, item.id);

  function reload() {
    for (const query of [ticket, history, user, comments]) query.reload();
  }

  /** After a step, or when somebody else was faster with one. */
  function showChange(changed?: MaintenanceTicket) {
    reload();
    if (changed) ticket.takeOver(changed);
    getRefresh?.();
  }

  // Both say what the employee may do.
  const rights = [user, history];
  const isAsking = rights.some(({ data, isLoading }) => !data && isLoading);
  const hasFailed = rights.some(({ error }) => error && !isAlreadyShown(error));
  return (
    <BarFrame
      title="Chi tiết yêu cầu bảo trì"
      rightView={
        ticket.data ? (
          <MaintainActions
            ticket={ticket.data}
            allowed={isAsking ? null : allowedActions(ticket.data, user.data, history.data)}
            hasFailed={hasFailed}
            onRefresh={showChange}
          />
        ) : null
      }
    >
      <RecordView
        query={{ ...ticket, reload }}
        record={ticket.data}
        contentContainerStyle={{ paddingHorizontal: 0 }}
      >
        {(record) => (
          <>
            {hasFailed ? <LoadFailedRow onRetry={reload} /> : null}
            <MaintainContent ticket={record} />
            <TicketTalk
              comments={comments}
              isClosed={closed.includes(record.status)}
              history={<MaintainHistory ticket={record} steps={history.data ?? []} />}
            />
          </>
        )}
      </RecordView>
    </BarFrame>
  );
}
