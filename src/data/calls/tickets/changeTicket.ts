import dayjs from 'dayjs';

import type { TicketEdit } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import type { TicketKindName } from '@/store/user/ticketFilter';

import { changeOnce, type Change } from '../../once/changeOnce';
import { isSame } from '../../once/isSame';
import { chosen, factsOf, written, type Fact } from './factsOf';
import { ticketNews } from './ticketNews';
import { ticketServiceOf } from './ticketServiceOf';

/** A ticket as somebody has it before them: a change is only sent while the service has it like that. */
export type SeenTicket = Pick<RequestTicketDetail, 'db_id'> & Partial<RequestTicketDetail>;

type Edit = Omit<TicketEdit, 'request'>;

interface TicketFact extends Fact<SeenTicket, RequestTicketDetail> {
  /** Where a ticket has it. It isn't compared where somebody has another part of the ticket before them. */
  field: keyof RequestTicketDetail;
}

const NEW = 0;

const timeOf = (time?: string | null) => (time ? dayjs(time).format('HH:mm DD/MM/YYYY') : 'chưa có');

/** Of a ticket that waits, every edit moves the planned time, which nobody sees or has chosen. */
const plannedTime = ({ db_status, promise_time }: Partial<RequestTicketDetail>) =>
  db_status === NEW ? null : promise_time;

/** All that an edit can change: so it is seen whether a colleague has changed it, and whether the edit was made. */
const editable: Record<keyof Edit, TicketFact> = {
  category: {
    field: 'storeMaintenanceCategory',
    of: ({ storeMaintenanceCategory }) => storeMaintenanceCategory?.db_id,
    inWords: ({ storeMaintenanceCategory }) => chosen('chuyển đến bộ phận', storeMaintenanceCategory?.name),
  },
  priority: {
    field: 'priority',
    of: ({ priority }) => priority,
    inWords: ({ priority_label }) => chosen('độ ưu tiên', priority_label),
  },
  promise_time: {
    field: 'promise_time',
    of: plannedTime,
    inWords: ({ promise_time }) => `thời gian dự kiến ${timeOf(promise_time)}`,
  },
  note: { field: 'note', of: ({ note }) => note, inWords: ({ note }) => written('ghi chú', note) },
};

const facts: readonly TicketFact[] = [
  {
    field: 'db_status',
    of: ({ db_status }) => db_status,
    inWords: ({ status }) => chosen('trạng thái', status),
  },
  { field: 'feedbacked', of: ({ feedbacked }) => Boolean(feedbacked), inWords: () => 'đã có đánh giá' },
  ...Object.values(editable),
];

type Step = Pick<Change<SeenTicket, RequestTicketDetail, true>, 'name' | 'content' | 'isDone' | 'markOf'> & {
  send: () => Promise<unknown>;
};

/** Changes a request ticket of one kind: what is common to all that can be done with it. */
export function changeTicket(kind: TicketKindName, seen: SeenTicket, { name, send, ...step }: Step) {
  return changeOnce<SeenTicket, RequestTicketDetail, true>({
    ...step,
    name: `${name} of ${kind} ticket ${seen.db_id}`,
    look: async () => (await ticketServiceOf(kind).getDetail({ id: seen.db_id }))?.[0],
    seen,
    ...factsOf(facts.filter(({ field }) => field in seen)),
    send: async () => ((await send()) == null ? null : true),
    news: ticketNews[kind],
  });
}

/** Changes whom a ticket goes to, how urgent it is, when it will be done, and what is noted. */
export function editTicket(kind: TicketKindName, seen: SeenTicket, edit: Edit) {
  const askedOf = ({ db_status }: SeenTicket) => ({
    ...edit,
    promise_time: plannedTime({ db_status, promise_time: edit.promise_time }),
  });
  return changeTicket(kind, seen, {
    name: 'edit',
    content: askedOf(seen),
    isDone: (now) =>
      Object.entries(askedOf(now)).every(
        ([name, asked]) => asked === null || isSame(editable[name as keyof Edit].of(now), asked),
      ),
    send: () => ticketServiceOf(kind).edit({ request: seen.db_id, ...edit }),
  });
}
