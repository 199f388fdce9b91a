/*
 * Checks allowedActions against a table of people, permissions, statuses and feedback, all judged
 * with one shared history. Employee 10001 stands first in that history at status 0 and so counts
 * as the one who raised the ticket, while 10004 does not occur in it and gets actions through
 * permissions alone. A last test covers the time before the user is known.
 */
import { STATUS_MAINTAIN_PERMISSION } from '@/config/maintenanceStatus';

import type { TicketTracking } from '../MaintenanceTicket';
import { allowedActions } from './allowedActions';

/**
 * Taken from the permission object itself, so a permission added there is held here too.
 */
const everything = Object.values(STATUS_MAINTAIN_PERMISSION);
const { RECEIVE, CANCEL, COMPLETE } = STATUS_MAINTAIN_PERMISSION;

/** Raised by 10001; a colleague's later step at the same status changes nothing about that. */
const history: TicketTracking[] = [
  { status: 0, employee: { employee_id: '10001' } },
  { status: 0, employee: { employee_id: '10002' } },
];

/**
 * Written as plain numbers, so a changed constant makes rows fail instead of moving along with
 * them. No rule names 99, which makes it the unknown status.
 */
const [NEW, RECEIVED, RESOLVED, CANCELLED, CONFIRMED, REJECTED, UNKNOWN] = [0, 1, 2, 3, 6, 8, 99];
/**
 * With this, 'rate' disappears at CONFIRMED; the row with an empty feedback object still offers
 * it.
 */
const feedback = { rate: 5 };

// The last row shows the rule for unknown statuses: at 99 nothing is due, yet holding COMPLETE is
// enough for 'complete'. Having raised the ticket would not help there, as that way also needs the
// action to be due. In the CANCELLED rows even every permission gives nothing, because that status
// is known and no action is due at it.
test.each`
  who                        | permissions          | employee   | status       | feedback     | actions
  ${'who raised it'}         | ${[]}                | ${'10001'} | ${NEW}       | ${undefined} | ${['edit']}
  ${'who raised it'}         | ${[]}                | ${'10001'} | ${RECEIVED}  | ${undefined} | ${[]}
  ${'who raised it'}         | ${[]}                | ${'10001'} | ${RESOLVED}  | ${undefined} | ${['reject', 'confirm']}
  ${'who raised it'}         | ${[]}                | ${'10001'} | ${REJECTED}  | ${undefined} | ${[]}
  ${'who raised it'}         | ${[]}                | ${'10001'} | ${CONFIRMED} | ${{}}        | ${['rate']}
  ${'who raised it'}         | ${[]}                | ${'10001'} | ${CONFIRMED} | ${feedback}  | ${[]}
  ${'who raised it'}         | ${[]}                | ${'10001'} | ${CANCELLED} | ${undefined} | ${[]}
  ${'a colleague'}           | ${[]}                | ${'10002'} | ${RESOLVED}  | ${undefined} | ${[]}
  ${'who receives'}          | ${[RECEIVE, CANCEL]} | ${'10004'} | ${NEW}       | ${undefined} | ${['cancel', 'receive']}
  ${'who receives'}          | ${[RECEIVE, CANCEL]} | ${'10004'} | ${RECEIVED}  | ${undefined} | ${['cancel']}
  ${'who receives'}          | ${[RECEIVE, CANCEL]} | ${'10004'} | ${RESOLVED}  | ${undefined} | ${[]}
  ${'who completes'}         | ${[COMPLETE]}        | ${'10004'} | ${RECEIVED}  | ${undefined} | ${['complete']}
  ${'who completes'}         | ${[COMPLETE]}        | ${'10004'} | ${REJECTED}  | ${undefined} | ${['complete']}
  ${'who holds all of them'} | ${everything}        | ${'10004'} | ${NEW}       | ${undefined} | ${['edit', 'cancel', 'receive']}
  ${'who holds all of them'} | ${everything}        | ${'10004'} | ${CONFIRMED} | ${feedback}  | ${[]}
  ${'who holds all of them'} | ${everything}        | ${'10004'} | ${CANCELLED} | ${undefined} | ${[]}
  ${'who completes'}         | ${[COMPLETE]}        | ${'10004'} | ${UNKNOWN}   | ${undefined} | ${['complete']}
`('$who may do $actions at status $status', ({ permissions, employee, status, feedback: given, actions }) => {
  const user = { employee_id: employee, permissions };
  const allowed = allowedActions({ status, feedback: given }, user, history);
  // The order counts as well: actions come in the order of the rule table, so 'cancel' stands
  // before 'receive' whatever the order of the permissions.
  expect(allowed.map(({ action }) => action)).toEqual(actions);
});

// At NEW the person who raised the ticket could edit it, but without a user there is no ID to
// compare and no permission to look up.
test('nobody may do anything before it is known who they are', () => {
  expect(allowedActions({ status: NEW }, undefined, history)).toEqual([]);
});
