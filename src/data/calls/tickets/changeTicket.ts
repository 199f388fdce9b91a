import dayjs from 'dayjs';

import type { TicketEdit } from '@/store/tickets/createTicketSlice';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import type { TicketKindName } from '@/store/user/ticketFilter';

import { changeOnce, type Change } from '../../once/changeOnce';
import { isSame } from '../../once/isSame';
import { chosen, factsOf, written, type Fact } from './factsOf';
import { ticketNews } from './ticketNews';
import { ticketServiceOf } from './ticketServiceOf';

type Watched = Pick<
  RequestTicketDetail,
  'db_status' | 'feedbacked' | 'storeMaintenanceCategory' | 'priority' | 'promise_time' | 'note'
>;

/** A ticket as somebody has it before them: a change is only sent while the service has it like that. */
export type SeenTicket = Pick<RequestTicketDetail, 'db_id'> & Partial<Watched>;

const NEW = 0;

const timeOf = (time?: string | null) => (time ? dayjs(time).format('HH:mm DD/MM/YYYY') : 'chưa có');

/** Of a ticket that waits, every edit moves the planned time, which nobody sees or has chosen. */
const plannedTime = ({ db_status, promise_time }: Partial<Watched>) =>
  db_status === NEW ? null : promise_time;

const facts = {
  db_status: {
    of: ({ db_status }) => db_status,
    inWords: ({ status }) => chosen('trạng thái', status),
  },
  feedbacked: { of: ({ feedbacked }) => Boolean(feedbacked), inWords: () => 'đã có đánh giá' },
  storeMaintenanceCategory: {
    of: ({ storeMaintenanceCategory }) => storeMaintenanceCategory?.db_id,
    inWords: ({ storeMaintenanceCategory }) => chosen('chuyển đến bộ phận', storeMaintenanceCategory?.name),
  },
  priority: {
    of: ({ priority }) => priority,
    inWords: ({ priority_label }) => chosen('độ ưu tiên', priority_label),
  },
  promise_time: {
    of: plannedTime,
    inWords: ({ promise_time }) => `thời gian dự kiến ${timeOf(promise_time)}`,
  },
  note: { of: ({ note }) => note, inWords: ({ note }) => written('ghi chú', note) },
} satisfies Record<keyof Watched, Fact<SeenTicket, RequestTicketDetail>>;

type Step = Pick<Change<SeenTicket, RequestTicketDetail, true>, 'name' | 'content' | 'isDone' | 'markOf'> & {
  send: () => Promise<unknown>;
};

/** Changes a request ticket of one kind: what is common to all that can be done with it. */
export function changeTicket(kind: TicketKindName, seen: SeenTicket, { name, send, ...step }: Step) {
  const known = Object.keys(facts).filter((field) => field in seen) as (keyof Watched)[];
  const { watch, movedOn } = factsOf(known.map((field) => facts[field]));
  return changeOnce<SeenTicket, RequestTicketDetail, true>({
    ...step,
    name: `${name} of ${kind} ticket ${seen.db_id}`,
    look: async () => (await ticketServiceOf(kind).getDetail({ id: seen.db_id }))?.[0],
    seen,
    watch,
    movedOn,
    send: async () => ((await send()) == null ? null : true),
    news: ticketNews[kind],
  });
}

/** Changes whom a ticket goes to, how urgent it is, when it will be done, and what is noted. */
export const editTicket = (
  kind: TicketKindName,
  seen: SeenTicket,
  { category, promise_time, note, priority }: Omit<TicketEdit, 'request'>,
) =>
  changeTicket(kind, seen, {
    name: 'edit',
    content: { category, promise_time: plannedTime({ ...seen, promise_time }), note, priority },
    isDone: (now) =>
      (category === null || now.storeMaintenanceCategory?.db_id === category) &&
      (priority === null || isSame(now.priority, priority)) &&
      (note === null || isSame(now.note, note)) &&
      (now.db_status === NEW || isSame(now.promise_time, promise_time)),
    send: () => ticketServiceOf(kind).edit({ request: seen.db_id, category, promise_time, note, priority }),
  });
