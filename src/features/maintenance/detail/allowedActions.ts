import { STATUS_MAINTAIN, STATUS_MAINTAIN_PERMISSION } from '@/config/maintenanceStatus';
import type { CurrentUser } from '@/data/calls/GetMeRestApi';

import { isRated, type MaintenanceTicket, type TicketTracking } from '../MaintenanceTicket';

const {
  STATUS_NEW,
  STATUS_INFORMED_CONTRACTOR,
  STATUS_RESOLVED,
  STATUS_STORE_CONFIRM,
  STATUS_REJECT,
  STATUS_CANCELLED,
} = STATUS_MAINTAIN;
const { EDIT, CANCEL, RECEIVE, COMPLETE, REJECT, CONFIRM, FEEDBACK } = STATUS_MAINTAIN_PERMISSION;

interface Rule {
  action: string;
  text: string;
  permission: string;
  /** The statuses at which it can be done. */
  at: readonly number[];
  /** Whoever raised the ticket may do it without the permission. */
  isCreators: boolean;
}

/** Who may do what with a ticket, and when. */
const methodProcess = [
  { action: 'edit', text: 'Chỉnh sửa', permission: EDIT, at: [STATUS_NEW], isCreators: true },
  {
    action: 'cancel',
    text: 'Huỷ Yêu cầu',
    permission: CANCEL,
    at: [STATUS_NEW, STATUS_INFORMED_CONTRACTOR],
    isCreators: false,
  },
  { action: 'receive', text: 'Tiếp nhận', permission: RECEIVE, at: [STATUS_NEW], isCreators: false },
  {
    action: 'complete',
    text: 'Hoàn Thành',
    permission: COMPLETE,
    at: [STATUS_INFORMED_CONTRACTOR, STATUS_REJECT],
    isCreators: false,
  },
  { action: 'reject', text: 'Từ chối', permission: REJECT, at: [STATUS_RESOLVED], isCreators: true },
  { action: 'confirm', text: 'Xác nhận', permission: CONFIRM, at: [STATUS_RESOLVED], isCreators: true },
  { action: 'rate', text: 'Đánh giá', permission: FEEDBACK, at: [STATUS_STORE_CONFIRM], isCreators: true },
] as const satisfies readonly Rule[];

export type MaintainAction = (typeof methodProcess)[number]['action'];

/** Whether a ticket at this status waits for it. */
export const isDueAt = (action: MaintainAction, status: number) =>
  methodProcess.some((rule: Rule) => rule.action === action && rule.at.includes(status));

const knownStatuses: readonly number[] = [...methodProcess.flatMap(({ at }) => at), STATUS_CANCELLED];

/** The history says who raised a ticket: `created_by` names no employee ID. */
const isCreator = (user: Pick<CurrentUser, 'employee_id'>, history: readonly TicketTracking[]) =>
  history.find(({ status }) => status === STATUS_NEW)?.employee?.employee_id === user.employee_id;

/** What the employee may do with a ticket as it is now. */
export function allowedActions(
  ticket: Pick<MaintenanceTicket, 'status' | 'feedback'>,
  user: Pick<CurrentUser, 'employee_id' | 'permissions'> | undefined,
  history: readonly TicketTracking[] = [],
) {
  if (!user) return [];
  // At a status that this app doesn't know yet, the permissions alone decide.
  const isKnown = knownStatuses.includes(ticket.status);
  return methodProcess.filter(({ action, permission, at, isCreators }: Rule) => {
    if (action === 'rate' && isRated(ticket)) return false;
    const isDue = at.includes(ticket.status);
    return (
      ((isDue || !isKnown) && user.permissions.includes(permission)) ||
      (isDue && isCreators && isCreator(user, history))
    );
  });
}
