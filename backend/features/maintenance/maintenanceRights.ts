import { Refusal } from '../../replies';
import type { Call } from '../../defineFeature';
import type { Employee, Role } from '../../world/employees';
import {
  CONFIRMED,
  NEW,
  RECEIVED,
  REJECTED,
  RESOLVED,
  statusLabels,
  type Maintenance,
} from './createMaintenances';

interface Right {
  /** Who may do it with any ticket of their stores. */
  roles: readonly Role[];
  /** At which statuses. */
  at: readonly number[];
  /** Whoever raised a ticket may do it with that. */
  isAuthors?: boolean;
}

export const rights = {
  edit: { roles: ['areaManager', 'warehouse'], at: [NEW], isAuthors: true },
  cancel: { roles: ['storeManager', 'areaManager', 'warehouse'], at: [NEW, RECEIVED] },
  receive: { roles: ['warehouse'], at: [NEW] },
  complete: { roles: ['warehouse'], at: [RECEIVED, REJECTED] },
  reject: { roles: ['storeManager', 'areaManager'], at: [RESOLVED], isAuthors: true },
  confirm: { roles: ['storeManager', 'areaManager'], at: [RESOLVED], isAuthors: true },
  feedback: { roles: ['storeManager', 'areaManager'], at: [CONFIRMED], isAuthors: true },
} satisfies Record<string, Right>;

export type MaintenanceVerb = keyof typeof rights;

export const permissionFor = (verb: string) => `maintenance_${verb}_request`;

/** Whoever helps out in another store still sees what they asked for there. */
export const mayRead = ({ store, author }: Maintenance, employee: Employee) =>
  employee.stores.length === 0 || employee.stores.includes(store) || author === employee;

/** Refuses what the employee may not do, or not any more. */
export function allow(verb: MaintenanceVerb, ticket: Maintenance, { employee, permissions }: Call) {
  const { at, isAuthors }: Right = rights[verb];
  const isAllowed = permissions.includes(permissionFor(verb)) || (isAuthors && ticket.author === employee);
  if (!isAllowed) throw new Refusal('Bạn không có quyền thực hiện thao tác này');
  if (!at.includes(ticket.status)) {
    const status = statusLabels[ticket.status];
    throw new Refusal(`Yêu cầu đang ở trạng thái "${status}" nên không thực hiện được thao tác này`);
  }
  if (verb === 'feedback' && ticket.feedback) throw new Refusal('Yêu cầu này đã được đánh giá');
}
