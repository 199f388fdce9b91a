import type { World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { notificationsOf } from '../notifications/notificationsOf';
import type { Ticket } from './createTickets';
import { sideOf, type TicketVerb } from './ticketRights';

const RECEIVED = 1;

/** By these numbers the app knows which screen shows a ticket. Reports of missing products have none. */
const actionTypes = { maintenance: 2, warehouse: 8, hotline: 16, outOfStock: 0 };

const news: Record<TicketVerb | 'create', string> = {
  create: 'Cửa hàng gửi yêu cầu mới',
  edit: 'Yêu cầu vừa được cập nhật',
  cancel: 'Yêu cầu đã bị huỷ',
  informContractor: 'Yêu cầu đã được tiếp nhận',
  complete: 'Yêu cầu đã được xử lý xong',
  confirm: 'Cửa hàng xác nhận đã xử lý xong',
  feedback: 'Cửa hàng vừa đánh giá yêu cầu',
};

/** The store hears of what is done for it, and who answers for a ticket of what the store does. */
export function tellOtherSide(world: World, ticket: Ticket, actor: Employee, event: keyof typeof news) {
  const receipt = ticket.storeMaintenanceTrackings.find(({ db_status }) => db_status === RECEIVED);
  const handler = receipt?.user ?? world.people.warehouse;
  const reader = sideOf(actor) === 'store' || actor === ticket.user ? handler : ticket.user;
  notificationsOf(world).send(reader, {
    title: news[event],
    content: `${ticket.code} · ${ticket.store.code}: ${ticket.description}`,
    data: { action_type: actionTypes[ticket.kind], action_id: ticket.db_id },
  });
}
