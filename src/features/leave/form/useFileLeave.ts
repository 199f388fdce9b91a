/*
 * Gives a form the means to file a leave application through useCreateOnce, which gets the parts
 * that are special to leave. loadPage fetches requests among which the wanted one may already be,
 * isOwn tells whether a request is the one asked for, and send files it. Whether an employee is
 * given picks the side in loadPage and in send alike, so a request is looked for in the list of
 * the side it is filed on. The news part comes from useTellLeave, a hook, so useFileLeave must
 * itself be called as one.
 */
import { graphql } from 'relay-runtime';

import type { CreateStoreDateOffRequestMutation } from '@/__generated__/CreateStoreDateOffRequestMutation.graphql';
import type { ManageCreateStoreDateOffRequestMutation } from '@/__generated__/ManageCreateStoreDateOffRequestMutation.graphql';
import type { ManageStoreDateOffRequestQuery } from '@/__generated__/ManageStoreDateOffRequestQuery.graphql';
import type { StoreDateOffRequestQuery } from '@/__generated__/StoreDateOffRequestQuery.graphql';
import { CANCELLED, DECLINED } from '@/config/leaveStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { agrees } from '@/data/once/agrees';
import { useCreateOnce } from '@/navigation/useCreateOnce';

import { managedRequestsQuery, ownRequestsQuery, type LeaveRequest } from '../leaveQueries';
import { useTellLeave } from '../useLeaveNews';
import type { Person } from './PersonField';

// Has no db_status, type, user or person in charge, though isOwn looks at them. That is why Filed
// makes all but db_id optional.
graphql`
  fragment FiledLeave on StoreDateOffRequest {
    db_id
    code
    description
    start_date_off
    end_date_off
    total_day_off
    db_verify_status
    paid_day
    emergency_phone
    created_at
  }
`;

const ownMutation = graphql`
  mutation CreateStoreDateOffRequestMutation(
    $type_id: Int!
    $start_date: String!
    $end_date: String
    $description: String
    $emergency_phone: String
    $person_in_charge: Int
  ) {
    createStoreDateOffRequest(
      type_id: $type_id
      start_date: $start_date
      end_date: $end_date
      description: $description
      emergency_phone: $emergency_phone
      person_in_charge: $person_in_charge
    ) {
      ...FiledLeave @relay(mask: false)
    }
  }
`;

/**
 * Requires $employee and calls the type $type, where the own mutation has $type_id; send does the
 * renaming.
 */
const managersMutation = graphql`
  mutation ManageCreateStoreDateOffRequestMutation(
    $type: Int!
    $employee: Int!
    $start_date: String!
    $end_date: String
    $description: String
    $emergency_phone: String
    $person_in_charge: Int
  ) {
    manageCreateStoreDateOffRequest(
      type: $type
      employee: $employee
      start_date: $start_date
      end_date: $end_date
      description: $description
      emergency_phone: $emergency_phone
      person_in_charge: $person_in_charge
    ) {
      ...FiledLeave @relay(mask: false)
    }
  }
`;

export interface Application {
  /** Who takes the leave, where it isn't the one who asks for it. */
  employee: Person | null;
  typeId: number;
  /** Days as "YYYY-MM-DD". */
  start_date: string;
  end_date: string;
  description: string;
  emergency_phone: string | null;
  /**
   * Goes out as a db_id under person_in_charge, but is compared by name in isOwn.
   */
  substitute: Person | null;
}

/** An answer says less of what was filed than the lists do. */
type Filed = Pick<LeaveRequest, 'db_id'> & Partial<LeaveRequest>;

/**
 * A row from a mutation's answer carries no db_status; undefined differs from both constants, so
 * it counts as open. A cancelled or declined request is not taken for the wanted one, which leaves
 * its days free to be asked for again.
 */
const isOpen = ({ db_status }: Filed) => db_status !== CANCELLED && db_status !== DECLINED;

/** Files what one form asks for, once, however often it is sent. */
export const useFileLeave = () =>
  useCreateOnce<Application, Filed>({
    name: 'leave request',
    what: 'đơn nghỉ phép',
    idOf: ({ db_id }) => db_id,
    // The own query knows no days, so it gets the paging variables alone. The managers' query is
    // narrowed by employee code and days as well. A null list becomes an empty page on both sides.
    loadPage: async (page, { employee, start_date, end_date }) => {
      if (!employee)
        return (
          (await runOperation<StoreDateOffRequestQuery>(ownRequestsQuery, page)).storeDateOffRequest ?? []
        );
      const answer = await runOperation<ManageStoreDateOffRequestQuery>(managedRequestsQuery, {
        ...page,
        employee_id_like: employee.employee_id,
        date_off_greater_than_equal: start_date,
        date_off_less_than_equal: end_date,
      });
      return answer.manageStoreDateOffRequest ?? [];
    },
    // "Own" means filed from this very application, not whose leave it is. The keys given to
    // agrees are the ones that have to match: spreading null adds nothing, so without an employee
    // there is no user key at all. A missing substitute is different, as personInCharge is then
    // passed along as null.
    isOwn: (request, { employee, typeId, substitute, ...rest }) =>
      isOpen(request) &&
      agrees(request, {
        start_date_off: rest.start_date,
        end_date_off: rest.end_date,
        storeDateOffType: { db_id: typeId },
        description: rest.description,
        personInCharge: substitute && { name: substitute.name },
        ...(employee && { user: { name: employee.name } }),
        // Who gives no number may get one from the service.
        ...(rest.emergency_phone && { emergency_phone: rest.emergency_phone }),
      }),
    send: async ({ employee, typeId, substitute, ...rest }) => {
      // What stays in rest fits the variables of both mutations by name; only the type and the
      // employee are added per side. No substitute goes out as an explicit null.
      const wanted = { ...rest, person_in_charge: substitute?.db_id ?? null };
      if (!employee) {
        const own = await runOperation<CreateStoreDateOffRequestMutation>(ownMutation, {
          ...wanted,
          type_id: typeId,
        });
        return own.createStoreDateOffRequest;
      }
      // $employee is declared Int!, so the chosen person needs a db_id; the exclamation mark below
      // satisfies the compiler and checks nothing at run time.
      const managed = await runOperation<ManageCreateStoreDateOffRequestMutation>(managersMutation, {
        ...wanted,
        type: typeId,
        employee: employee.db_id!,
      });
      return managed.manageCreateStoreDateOffRequest;
    },
    news: useTellLeave(),
  });
