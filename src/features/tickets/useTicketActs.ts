import { useRef } from 'react';

import { holdsEdit } from '@/data/calls/tickets/holdsEdit';
import { ticketServices } from '@/data/calls/tickets/ticketServices';
import { sendOnce } from '@/data/sendOnce';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { TicketEdit } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import { ticketKinds } from '@/store/tickets/ticketKinds';

import { MovedOnError } from './shared/MovedOnError';
import type { SeenTicket, TicketCompletion, TicketKind, TicketReceipt } from './TicketKind';

type IsDone = (ticket: RequestTicketDetail) => boolean;

const [RECEIVED, COMPLETED, CANCELLED, CONFIRMED] = [1, 2, 3, 4];

const comparedFields = ['db_status', 'feedbacked', 'note', 'priority', 'promise_time'] as const;

const hasMovedOn = (seen: SeenTicket, now: RequestTicketDetail) =>
  comparedFields.some((field) => field in seen && (seen[field] ?? null) !== (now[field] ?? null)) ||
  (seen.storeMaintenanceCategory != null &&
    seen.storeMaintenanceCategory.db_id !== now.storeMaintenanceCategory?.db_id);

/**
 * What can be done with the ticket that somebody has before them. Each act resolves once it was done, and the lists
 * then know of it. It is not done twice, nor unasked when a colleague was faster: the ticket is then shown as it is now.
 */
export function useTicketActs({ name: kind, calls }: TicketKind, seen: SeenTicket) {
  const employeeId = useAppSelector((state) => state.user.db_id);
  const dispatch = useAppDispatch();
  const { actions } = ticketKinds[kind];
  const { getDetail, update } = ticketServices[kind];
  const request = seen.db_id;
  /** Whoever was told that the ticket has moved on may change it all the same. */
  const told = useRef<SeenTicket>(null);

  async function act(name: string, isDone: IsDone, send: () => Promise<unknown>) {
    async function lookUp() {
      const [now] = (await getDetail({ id: request })) ?? [];
      if (!now) return null;
      if (isDone(now)) return 'done';
      if (!hasMovedOn(seen, now) || (told.current && !hasMovedOn(told.current, now))) return null;
      told.current = now;
      return 'movedOn';
    }
    try {
      const found =
        (await lookUp()) ??
        (await sendOnce({
          name: `${kind} ${request} ${name}`,
          send: async () => {
            await send();
            return 'done';
          },
          findDone: lookUp,
        }));
      if (found === 'movedOn') throw new MovedOnError();
    } catch (error) {
      dispatch(actions.getDetailRequest({ id: request }));
      throw error;
    }
    dispatch(actions.resetStateByKey({ key: 'errorProgress', value: { db_id: request, hasError: false } }));
  }

  /** Whether this employee, and no colleague, has taken the ticket to a status. */
  const tookTo =
    (status: number): IsDone =>
    ({ db_status, storeMaintenanceTrackings }) =>
      db_status === status &&
      (storeMaintenanceTrackings ?? []).some(
        (step) => step.db_status === status && step.user?.db_id === employeeId,
      );

  const hasRated: IsDone = ({ storeMaintenanceFeedback: rating }) => rating?.user?.db_id === employeeId;

  return {
    edit: (edit: Omit<TicketEdit, 'request'>) =>
      act(
        'edit',
        (ticket) => holdsEdit(ticket, edit),
        () => update({ request, ...edit }),
      ),
    receive: (receipt: Omit<TicketReceipt, 'request'>) =>
      act('receive', tookTo(RECEIVED), () => calls.receive({ request, ...receipt })),
    complete: (completion: Omit<TicketCompletion, 'request'>, photos: readonly UploadFile[]) =>
      act('complete', tookTo(COMPLETED), () => calls.complete({ request, ...completion }, photos)),
    cancel: () =>
      act('cancel', tookTo(CANCELLED), () => calls.cancel({ request, description: 'Đóng yêu cầu' })),
    rate: (rating: { rate: number; description: string }) =>
      act('rate', hasRated, () => calls.rate({ request, ...rating })),
    confirm: () =>
      act('confirm', tookTo(CONFIRMED), async () =>
        calls.confirm?.({ request, description: 'Xác nhận hoàn thành yêu cầu' }),
      ),
  };
}

export type TicketActs = ReturnType<typeof useTicketActs>;
