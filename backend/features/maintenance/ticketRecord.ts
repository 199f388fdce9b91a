/*
 * Turns a ticket into the flat record that clients get, with names and labels beside the ids.
 */
import type { World } from '../../world/createWorld';
import { ticketPriorities } from '../tickets/createTickets';
import { RECEIVED, statusLabels, type Maintenance } from './createMaintenances';

/** A ticket as the service tells it: history and comments are asked for apart. */
export function ticketRecord(world: World, ticket: Maintenance) {
  // Trackings and comments are named only to keep them out of facts. The store in facts is
  // replaced below by a shorter one.
  const { author, department, trackings, comments, priority_id, need_completed_at, ...facts } = ticket;
  const { code, name, address } = ticket.store;
  // Only NEW and RECEIVED tickets can be overdue; a REJECTED one, at 8, is not.
  const isLate = ticket.status <= RECEIVED && world.now().isAfter(need_completed_at);
  return {
    ...facts,
    store: { code, name, address },
    status_label: statusLabels[ticket.status],
    created_by: { name: author.name, avatar: author.avatar },
    priority_id,
    priority: priority_id === null ? '' : ticketPriorities[priority_id - 1],
    category_id: department.id,
    category_name: department.name,
    is_overdue: Number(isLate),
  };
}
