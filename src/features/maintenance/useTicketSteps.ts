import { useRef } from 'react';

import { STATUS_MAINTAIN } from '@/config/maintenanceStatus';
import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { sendOnce } from '@/data/sendOnce';
import { MovedOnError } from '@/features/tickets/shared/MovedOnError';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';

import {
  CancelTicketApi,
  CompleteTicketApi,
  ConfirmTicketApi,
  DetailTicketApi,
  EditTicketApi,
  FeedbackTicketApi,
  ListTrackingApi,
  ReceiveTicketApi,
  RejectTicketApi,
  type TicketContent,
  type TicketReceipt,
  type TicketResult,
} from './maintenanceApi';
import { isRated, type MaintenanceTicket } from './MaintenanceTicket';

const { STATUS_INFORMED_CONTRACTOR, STATUS_RESOLVED, STATUS_STORE_CONFIRM, STATUS_REJECT, STATUS_CANCELLED } =
  STATUS_MAINTAIN;

const isSame = (seen: MaintenanceTicket, now: MaintenanceTicket) =>
  seen.status === now.status &&
  seen.category_id === now.category_id &&
  seen.priority_id === now.priority_id &&
  isRated(seen) === isRated(now);

interface Result {
  photos: readonly UploadFile[];
  description?: string;
}

/**
 * What takes the ticket that somebody has before them further. Each step resolves with the ticket as it is then. It
 * is not done twice, nor unasked when a colleague was faster.
 */
export function useTicketSteps(seen: MaintenanceTicket) {
  /** Whoever was told that the ticket has moved on may do it all the same. */
  const told = useRef<MaintenanceTicket>(null);
  const { id } = seen;
  const employeeId = useAppSelector((state) => state.user.employee_id);

  async function unlessMovedOn(send: () => Promise<MaintenanceTicket>) {
    const now = await DetailTicketApi({ id });
    if ([seen, told.current].some((ticket) => ticket && isSame(ticket, now))) return send();
    told.current = now;
    throw new MovedOnError();
  }

  const step = (
    name: string,
    isDone: (ticket: MaintenanceTicket) => boolean | Promise<boolean>,
    send: () => Promise<MaintenanceTicket>,
  ) =>
    sendOnce({
      name: `maintenance ${id} ${name}`,
      send,
      findDone: async () => {
        const now = await DetailTicketApi({ id });
        return (await isDone(now)) ? now : null;
      },
    });

  /** Whether this employee, and no colleague, has taken the ticket to a status. */
  const tookTo = async (status: number) =>
    (await ListTrackingApi({ ticket_id: id })).some(
      (tracking) => tracking.status === status && tracking.employee?.employee_id === employeeId,
    );

  const moveTo = (status: number, send: () => Promise<MaintenanceTicket>) =>
    step(`to ${status}`, (ticket) => ticket.status === status && tookTo(status), send);

  /** The photos come first: without them, the ticket stays where it is. */
  const showResult = (
    { photos, description }: Result,
    status: number,
    send: (id: number, result: TicketResult) => Promise<MaintenanceTicket>,
  ) =>
    moveTo(status, async () => {
      const urls = await UploadImageApi(photos, 'maintenance-requests');
      return unlessMovedOn(() => send(id, { description, urls }));
    });

  return {
    edit: (content: TicketContent) =>
      step(
        'edit',
        ({ category_id, priority_id = null }) =>
          category_id === content.category_id && priority_id === content.priority_id,
        () => unlessMovedOn(() => EditTicketApi(id, content)),
      ),
    receive: (receipt: TicketReceipt) =>
      moveTo(STATUS_INFORMED_CONTRACTOR, () => unlessMovedOn(() => ReceiveTicketApi(id, receipt))),
    complete: (result: Result) => showResult(result, STATUS_RESOLVED, CompleteTicketApi),
    confirm: (result: Result) => showResult(result, STATUS_STORE_CONFIRM, ConfirmTicketApi),
    cancel: (reason: string) =>
      moveTo(STATUS_CANCELLED, () => unlessMovedOn(() => CancelTicketApi(id, reason))),
    reject: (reason: string) => moveTo(STATUS_REJECT, () => unlessMovedOn(() => RejectTicketApi(id, reason))),
    rate: (rating: { rate: number; description: string }) =>
      step(
        'rate',
        ({ feedback }) => feedback?.rate === rating.rate,
        () => unlessMovedOn(() => FeedbackTicketApi(id, rating)),
      ),
  };
}
