import { STATUS_MAINTAIN } from '@/config/maintenanceStatus';
import { agrees } from '@/data/once/agrees';
import { chosen, factsOf, written, type Fact } from '@/data/calls/tickets/factsOf';
import { UploadImageApi } from '@/data/calls/UploadImageApi';
import { changeOnce, type Change } from '@/data/once/changeOnce';
import { isSame } from '@/data/once/isSame';
import { useUploadOnce } from '@/features/tickets/shared/useUploadOnce';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';

import { isDueAt, type MaintainAction } from './detail/allowedActions';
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
import { maintenanceNews } from './maintenanceNews';
import {
  isRated,
  type MaintenanceTicket,
  type TicketContractor,
  type TicketTracking,
} from './MaintenanceTicket';

const { STATUS_INFORMED_CONTRACTOR, STATUS_RESOLVED, STATUS_STORE_CONFIRM, STATUS_REJECT, STATUS_CANCELLED } =
  STATUS_MAINTAIN;

type TicketFact = Fact<MaintenanceTicket, MaintenanceTicket>;

const ofContent = (of: TicketFact['of']): TicketFact => ({ of, inWords: () => 'nội dung yêu cầu' });

/** All that an edit sends: so it is seen whether a colleague has changed it, and whether the edit was made. */
const editable: Record<keyof Omit<TicketContent, 'store_id'>, TicketFact> = {
  category_id: {
    of: ({ category_id }) => category_id,
    inWords: ({ category_name }) => chosen('chuyển đến bộ phận', category_name),
  },
  priority_id: {
    of: ({ priority_id }) => priority_id,
    inWords: ({ priority }) => chosen('độ ưu tiên', priority),
  },
  request_type_id: ofContent(({ request_type }) => request_type?.id),
  description: ofContent(({ description }) => description),
  order_number: ofContent(({ order_number }) => order_number),
  products: ofContent(({ products }) => products),
  employee_id: ofContent(({ employee_id }) => employee_id),
};

const facts: readonly TicketFact[] = [
  { of: ({ status }) => status, inWords: ({ status_label }) => chosen('trạng thái', status_label) },
  { of: isRated, inWords: () => 'đã có đánh giá' },
  { of: ({ note }) => note, inWords: ({ note }) => written('ghi chú', note) },
  ...Object.values(editable),
];

/** Refused work comes back at the same status: who has seen the first repair hasn't seen the second. */
const doneAnew: TicketFact = {
  of: ({ trackings }) => trackings?.filter(({ status }) => status === STATUS_RESOLVED).length,
  inWords: () => 'đã được làm lại',
};

/** Its history alone says who has done what. */
interface TicketNow extends MaintenanceTicket {
  trackings: readonly TicketTracking[];
}

type Step = Pick<Change<MaintenanceTicket, TicketNow>, 'name' | 'content' | 'isDone' | 'markOf'> & {
  send: () => Promise<MaintenanceTicket>;
};

const change = (seen: MaintenanceTicket, { name, send, ...step }: Step) =>
  changeOnce<MaintenanceTicket, TicketNow>({
    ...step,
    name: `${name} of maintenance ticket ${seen.id}`,
    async look() {
      const [ticket, trackings] = await Promise.all([
        DetailTicketApi({ id: seen.id }),
        ListTrackingApi({ ticket_id: seen.id }),
      ]);
      return { ...ticket, trackings };
    },
    seen,
    ...factsOf(seen.trackings ? [...facts, doneAnew] : facts),
    send: async (now) => ({ ...(await send()), trackings: now.trackings }),
    news: maintenanceNews,
  });

interface Move extends Pick<Step, 'send'> {
  action: MaintainAction;
  /** Where it takes the ticket. */
  status: number;
  /** What the history then says and shows. */
  said: { description?: string; images?: readonly string[] };
  /** All that was chosen, where that is more. */
  content?: unknown;
  /** Whether the ticket holds the rest of it. */
  isHeld?: (now: TicketNow) => boolean;
}

interface Result {
  photos: readonly UploadFile[];
  description?: string;
}

/**
 * What takes the ticket that somebody has before them further. Each step resolves with the ticket as it is then, once
 * this employee has done it with all that was typed. When a colleague was faster, nothing is sent, and all screens show
 * the ticket as it is.
 */
export function useTicketSteps(seen: MaintenanceTicket) {
  const { id } = seen;
  const { employee_id, name } = useAppSelector((state) => state.user);
  const upload = useUploadOnce((photos) => UploadImageApi(photos, 'maintenance-requests'));

  function moveTo({ action, status, said, content = said, isHeld = () => true, send }: Move) {
    // A ticket that was refused comes to the same status again, and waits for the same step.
    const own = { status, employee: { employee_id }, ...said };
    const countOwn = ({ trackings }: TicketNow) => trackings.filter((step) => agrees(step, own)).length;
    return change(seen, {
      name: `way to status ${status}`,
      content,
      markOf: countOwn,
      isDone: (now, before) => countOwn(now) > Number(before) && !isDueAt(action, now.status) && isHeld(now),
      send,
    });
  }

  /** The photos come first: without them, the ticket stays where it is. */
  async function showResult(
    { photos, description }: Result,
    step: Pick<Move, 'action' | 'status'>,
    send: (id: number, result: TicketResult) => Promise<MaintenanceTicket>,
  ) {
    const urls = await upload(photos);
    const said = { ...(description && { description }), images: urls };
    return moveTo({ ...step, said, send: () => send(id, { description, urls }) });
  }

  return {
    edit: ({ store_id, ...content }: TicketContent) =>
      change(seen, {
        name: 'edit',
        content,
        isDone: (now) =>
          Object.entries(content).every(([name, told]) =>
            isSame(editable[name as keyof typeof content].of(now), told),
          ),
        send: () => EditTicketApi(id, { store_id, ...content }),
      }),
    receive(
      { promise_time, ...receipt }: TicketReceipt,
      isTimeChosen: boolean,
      contractor: TicketContractor | null,
    ) {
      const time = isTimeChosen && { promise_time };
      return moveTo({
        action: 'receive',
        status: STATUS_INFORMED_CONTRACTOR,
        said: { description: receipt.description },
        content: { ...receipt, ...time },
        isHeld: (now) => agrees(now, { ...time, contractor: { name: contractor?.name } }),
        send: () => ReceiveTicketApi(id, { promise_time, ...receipt }),
      });
    },
    complete: (result: Result) =>
      showResult(result, { action: 'complete', status: STATUS_RESOLVED }, CompleteTicketApi),
    confirm: (result: Result) =>
      showResult(result, { action: 'confirm', status: STATUS_STORE_CONFIRM }, ConfirmTicketApi),
    cancel: (description: string) =>
      moveTo({
        action: 'cancel',
        status: STATUS_CANCELLED,
        said: { description },
        send: () => CancelTicketApi(id, description),
      }),
    reject: (description: string) =>
      moveTo({
        action: 'reject',
        status: STATUS_REJECT,
        said: { description },
        send: () => RejectTicketApi(id, description),
      }),
    rate: (rating: { rate: number; description: string }) =>
      change(seen, {
        name: 'rating',
        content: rating,
        isDone: (now) => isRated(now) && agrees(now.feedback!, { ...rating, user: { name } }),
        send: () => FeedbackTicketApi(id, rating),
      }),
  };
}
