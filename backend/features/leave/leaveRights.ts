/*
 * Decides who may do what with a leave request, from roles, shared stores, the length of the leave
 * and its state. The names that rightsOn returns are mutation names in answers.ts, which checks
 * them before a change and also sends them out as apiPermissions.
 */
import { APPROVED, FIRST_APPROVED, NEED_VERIFY, NEW, VERIFYING } from '../../../src/config/leaveStatus';
import type { Employee, Role } from '../../world/employees';
import { isOpen, type LeaveRequest } from './createLeave';

export const MANAGE = 'manageStoreDateOffRequest';
export const managers: readonly Role[] = ['storeManager', 'areaManager'];

/** Longer leave of a store's staff needs the area manager's word too. */
const DAYS_OF_ONE_APPROVAL = 2;

const rank = ({ role }: Employee) => managers.indexOf(role);

/**
 * The order of managers gives the rank: 1 for an area manager, 0 for a store manager, -1 for other
 * roles. Equals therefore don't manage each other.
 */
export const manages = (manager: Employee, employee: Employee) =>
  rank(manager) > rank(employee) && employee.stores.some((store) => manager.stores.includes(store));

function decisionsOn(
  { db_status, total_day_off, user, start_date_off }: LeaveRequest,
  by: Employee,
  today: string,
) {
  // Three days for a pharmacist need both managers, two days just one. A store manager's own leave
  // takes one step, whatever its length.
  const needsTwo = total_day_off > DAYS_OF_ONE_APPROVAL && user.role !== 'storeManager';
  const cancel = 'manageCancelStoreDateOffRequest';
  // Made anew on each call, because managersRights pushes on to the array it gets back.
  const decide = ['approveStoreDateOffRequest', 'declineStoreDateOffRequest'];
  if (db_status === NEW && !needsTwo) return decide;
  if (db_status === NEW) {
    return by.role === 'storeManager'
      ? ['firstApproveStoreDateOffRequest', 'firstDeclineStoreDateOffRequest']
      : [];
  }
  if (db_status === FIRST_APPROVED) return by.role === 'areaManager' ? decide : [cancel];
  // Leave that starts today or earlier can no longer be cancelled.
  return db_status === APPROVED && start_date_off > today ? [cancel] : [];
}

function managersRights(request: LeaveRequest, by: Employee, today: string) {
  const { db_verify_status } = request;
  const rights = decisionsOn(request, by, today);
  if (isOpen(request) && [NEED_VERIFY, VERIFYING].includes(db_verify_status)) {
    rights.push('verifyStoreDateOffRequest');
    if (db_verify_status === VERIFYING) rights.push('removeAttachmentStoreDateOffRequest');
  }
  return rights;
}

function ownRights(request: LeaveRequest) {
  const rights = request.db_status === NEW ? ['cancelStoreDateOffRequest'] : [];
  // An upload moves the state to VERIFYING, so the owner can't upload again until a manager
  // removes the photos.
  if (isOpen(request) && request.db_verify_status === NEED_VERIFY) {
    rights.push('uploadAttachmentStoreDateOffRequest');
  }
  return rights;
}

/** What an employee may do with a request today. */
export function rightsOn(request: LeaveRequest, employee: Employee, today: string): string[] {
  if (request.user === employee) return ownRights(request);
  return manages(employee, request.user) ? managersRights(request, employee, today) : [];
}
