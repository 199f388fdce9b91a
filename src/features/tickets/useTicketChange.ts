import { useRef } from 'react';

import { ticketServices } from '@/data/calls/tickets/ticketServices';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';
import { useOverlay } from '@/navigation/useOverlay';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import { ticketKinds } from '@/store/tickets/ticketKinds';

import type { SeenTicket, TicketKind } from './TicketKind';

interface Change {
  /** Names the change: sending it again under the same name is the same work. */
  name: string;
  send: () => Promise<unknown>;
  /** Whether the ticket shows that this employee's change was made. */
  isDone: (ticket: RequestTicketDetail, employee: { db_id?: number }) => boolean;
  /** Said once it is done. */
  message: string;
}

/** Whether the employee has taken the ticket to this status. */
export const tookTo =
  (status: number): Change['isDone'] =>
  ({ db_status, storeMaintenanceTrackings }, { db_id }) =>
    db_status === status &&
    (storeMaintenanceTrackings ?? []).some((step) => step.db_status === status && step.user?.db_id === db_id);

const MOVED_ON = 'Yêu cầu vừa được người khác cập nhật. Vui lòng xem lại trước khi thực hiện.';

const comparedFields = ['db_status', 'feedbacked', 'note', 'priority', 'promise_time'] as const;

const hasMovedOn = (seen: SeenTicket, now: RequestTicketDetail) =>
  comparedFields.some((field) => field in seen && (seen[field] ?? null) !== (now[field] ?? null));

/**
 * Changes the ticket that somebody has before them: not if a colleague was faster, and not twice.
 *
 *     const change = useTicketChange(warehouse, ticket);
 *     await change({ name: 'cancel', send: () => …, isDone: tookTo(3), message: 'Đóng yêu cầu thành công' });
 *
 * It resolves with whether the change was made, and has said so by then. The detail of this ticket closes itself.
 */
export function useTicketChange({ name: kind }: TicketKind, seen: SeenTicket) {
  const employee = useAppSelector((state) => state.user);
  const dispatch = useAppDispatch();
  const overlay = useOverlay();
  const { actions } = ticketKinds[kind];
  const { db_id } = seen;
  /** Once told that the ticket has moved on, the employee may change it all the same. */
  const told = useRef<SeenTicket>(null);

  return async ({ name, send, isDone, message }: Change): Promise<boolean> => {
    async function standing() {
      const [now] = (await ticketServices[kind].getDetail({ id: db_id })) ?? [];
      if (!now) return null;
      if (isDone(now, employee)) return 'done';
      if (!hasMovedOn(told.current ?? seen, now)) return null;
      told.current = now;
      return 'movedOn';
    }
    async function run() {
      const found =
        (await standing()) ??
        (await sendOnce({
          name: `${kind} ${db_id} ${name}`,
          send: async () => {
            await send();
            return 'done' as const;
          },
          findDone: standing,
        }));
      if (found === 'movedOn') throw new ServiceError(MOVED_ON);
    }

    try {
      await overlay.busy(run());
    } catch (error) {
      // Whatever was refused, the ticket is shown as it is now.
      dispatch(actions.getDetailRequest({ id: db_id }));
      overlay.tellFailure(error);
      return false;
    }
    overlay.notice(message);
    dispatch(actions.resetStateByKey({ key: 'errorProgress', value: { db_id, hasError: false, message } }));
    return true;
  };
}
