/*
 * Loads a maintenance ticket, its tracking history, the current user and the comments by the
 * ticket's id, and shows them in one frame. The ticket's status and feedback, the user and the
 * history meet in allowedActions, whose result becomes the buttons in the bar. The body waits for
 * the ticket record and then shows its content and the talk, with the history handed in. News
 * about tickets leads back to the same reload that the retry buttons use.
 */
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { STATUS_MAINTAIN } from '@/config/maintenanceStatus';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { GetMeRestApi } from '@/data/calls/GetMeRestApi';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { TicketTalk } from '@/features/tickets/shared/comments/TicketTalk';
import { useTicketComments } from '@/features/tickets/shared/comments/useTicketComments';
import { useRoute } from '@/navigation/useRoute';

import { DetailTicketApi, ListTrackingApi, maintenanceComments } from '../maintenanceApi';
import { maintenanceNews } from '../maintenanceNews';
import type { MaintenanceTicket } from '../MaintenanceTicket';
import { allowedActions } from './allowedActions';
import { MaintainActions } from './MaintainActions';
import { MaintainContent } from './MaintainContent';
import { MaintainHistory } from './MaintainHistory';

export interface MaintainDetailParams {
  /** A notification knows nothing but the id. */
  item: Pick<MaintenanceTicket, 'id'> & Partial<Pick<MaintenanceTicket, 'status'>>;
}

/**
 * Passed on as isClosed for the talk. A refused ticket is not among them, since it can still be
 * completed.
 */
const closed: readonly number[] = [STATUS_MAINTAIN.STATUS_STORE_CONFIRM, STATUS_MAINTAIN.STATUS_CANCELLED];

/** One ticket, and what the employee may do with it. */
export function StoreMaintainDetailNewScreen() {
  const { item } = useRoute<'STORE_MAINTAIN_DETAIL_NEW_SCREEN'>().params;
  const ticket = useCallQuery(DetailTicketApi, { id: item.id });
  // Besides being shown, the history decides who counts as the one who raised the ticket, so the
  // buttons depend on it.
  const history = useCallQuery(ListTrackingApi, { ticket_id: item.id });
  const user = useCallQuery(GetMeRestApi, {});
  const comments = useTicketComments(maintenanceComments, item.id);

  function reload() {
    // All four are asked again because a new status alone would not settle the buttons. RecordView
    // gets this function in place of the ticket query's own reload.
    for (const query of [ticket, history, user, comments]) query.reload();
  }

  useTellNewer(maintenanceNews, item, ticket.data);
  useNews(maintenanceNews, (changed) => {
    // News about another ticket is skipped, and so is the very object already held in ticket.data,
    // which would only set off another round of requests. News without a ticket passes and reloads
    // everything.
    if (changed && (changed.id !== item.id || changed === ticket.data)) return;
    reload();
    if (changed) ticket.takeOver(changed);
    // Only some news carries the steps; without them the history waits for its reload.
    if (changed?.trackings) history.takeOver(changed.trackings);
  });

  // Both say what the employee may do.
  const rights = [user, history];
  // True only while there is nothing to judge by. During a later reload the old data stays in use,
  // so the buttons don't fall back to null.
  const isAsking = rights.some(({ data, isLoading }) => !data && isLoading);
  // An error that was already shown elsewhere gets no second notice here. The ticket's own error
  // is left to RecordView.
  const hasFailed = rights.some(({ error }) => error && !isAlreadyShown(error));
  return (
    <BarFrame
      title="Chi tiết yêu cầu bảo trì"
      rightView={
        ticket.data ? (
          <MaintainActions
            ticket={{ ...ticket.data, trackings: history.data }}
            allowed={isAsking ? null : allowedActions(ticket.data, user.data, history.data)}
            hasFailed={hasFailed}
            onRetry={reload}
          />
        ) : null
      }
    >
      <RecordView query={{ ...ticket, reload }} record={ticket.data}>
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
