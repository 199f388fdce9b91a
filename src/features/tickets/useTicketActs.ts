import { agrees } from '@/data/once/agrees';
import { changeTicket, editTicket, type SeenTicket } from '@/data/calls/tickets/changeTicket';
import type { TicketCompletion, TicketReceipt } from '@/data/calls/tickets/TicketService';
import { ticketServiceOf } from '@/data/calls/tickets/ticketServiceOf';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';
import type { TicketEdit } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';

import type { Contractor } from './pickers/ContractorPicker';
import type { TicketKind } from './TicketKind';

const [RECEIVED, COMPLETED, CANCELLED, CONFIRMED] = [1, 2, 3, 4];

interface Move {
  name: string;
  to: number;
  /** All that is said and shown with it; `null` for a mere tap. */
  content: { description?: string; photos?: readonly UploadFile[] } | null;
  /** Whether the ticket itself holds the rest of it. */
  isHeld?: (now: RequestTicketDetail) => boolean;
  send: () => Promise<unknown>;
}

/**
 * What can be done with the ticket that somebody has before them. Each act resolves once it was done, by this employee
 * and with all that was typed. When a colleague was faster, nothing is sent, and all screens show the ticket as it is.
 */
export function useTicketActs({ name: kind }: TicketKind, seen: SeenTicket) {
  const db_id = useAppSelector((state) => state.user.db_id);
  const service = ticketServiceOf(kind);
  const request = seen.db_id;

  function moveTo({ name, to, content, isHeld = () => true, send }: Move) {
    const { description, photos = [] } = content ?? {};
    const own = { db_status: to, user: { db_id }, ...(description && { description }) };
    const countOwn = ({ storeMaintenanceTrackings }: RequestTicketDetail) =>
      (storeMaintenanceTrackings ?? []).filter(
        (step) => agrees(step, own) && (step.images?.length ?? Infinity) >= photos.length,
      ).length;
    return changeTicket(kind, seen, {
      name,
      content,
      markOf: countOwn,
      isDone: (now, before) =>
        isHeld(now) &&
        (now.storeMaintenanceTrackings ? countOwn(now) > Number(before) : now.db_status === to),
      send,
    });
  }

  return {
    edit: (edit: Omit<TicketEdit, 'request'>) => editTicket(kind, seen, edit),

    receive(
      { promise_time, ...receipt }: Omit<TicketReceipt, 'request'>,
      isTimeChosen: boolean,
      contractor: Contractor | null,
    ) {
      const time = isTimeChosen && { promise_time };
      return moveTo({
        name: 'receipt',
        to: RECEIVED,
        content: { ...receipt, ...time },
        isHeld: (now) =>
          agrees(now, {
            ...time,
            storeMaintenanceContractor: { name: contractor?.name },
            storeMaintenanceInventories: receipt.inventory?.map(({ name, quantity }) => ({ name, quantity })),
          }),
        send: () => service.receive({ request, promise_time, ...receipt }),
      });
    },

    complete: (completion: Omit<TicketCompletion, 'request'>, photos: readonly UploadFile[]) =>
      moveTo({
        name: 'completion',
        to: COMPLETED,
        content: { ...completion, photos },
        isHeld: (now) => agrees(now, { total_price: completion.total_price }),
        send: () => service.complete({ request, ...completion }, photos),
      }),

    cancel: () =>
      moveTo({
        name: 'cancellation',
        to: CANCELLED,
        content: null,
        send: () => service.cancel({ request, description: 'Đóng yêu cầu' }),
      }),

    confirm: () =>
      moveTo({
        name: 'confirmation',
        to: CONFIRMED,
        content: null,
        send: async () => service.confirm?.({ request, description: 'Xác nhận hoàn thành yêu cầu' }),
      }),

    rate: (rating: { rate: number; description: string }) =>
      changeTicket(kind, seen, {
        name: 'rating',
        content: rating,
        isDone: ({ storeMaintenanceFeedback: given }) =>
          given != null && agrees(given, { ...rating, user: { db_id } }),
        send: () => service.rate({ request, ...rating }),
      }),
  };
}
