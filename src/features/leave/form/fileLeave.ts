/*
 * Files a leave application through one of two mutations: one for the user's own leave, one for an
 * employee whom the user manages. fileLeave turns the application into variables and hands
 * sendOnce three things: a name, the send itself, and a lookup for a request that already matches.
 * That lookup fetches likely requests from the list of the same side and compares them field by
 * field with what was asked for.
 */
import { graphql } from 'relay-runtime';

import type { CreateStoreDateOffRequestMutation } from '@/__generated__/CreateStoreDateOffRequestMutation.graphql';
import type { ManageCreateStoreDateOffRequestMutation } from '@/__generated__/ManageCreateStoreDateOffRequestMutation.graphql';
import type { ManageStoreDateOffRequestQuery } from '@/__generated__/ManageStoreDateOffRequestQuery.graphql';
import type { StoreDateOffRequestQuery } from '@/__generated__/StoreDateOffRequestQuery.graphql';
import { CANCELLED, DECLINED } from '@/config/leaveStatus';
import { runOperation } from '@/data/graphql/runOperation';
import { sendOnce } from '@/data/sendOnce';

import { managedRequestsQuery, ownRequestsQuery, type LeaveRequest } from '../leaveQueries';
import type { Person } from './PersonField';

// Both mutations spread this unmasked, so the fields sit directly on the answer and not behind a
// fragment reference.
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
 * Unlike the own mutation it requires an employee, and it takes the type as $type where the other
 * has $type_id.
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
   * Sent by db_id as person_in_charge, but recognised by name in a request that comes back.
   */
  substitute: Person | null;
}

/** Those of the same person that may hold the wanted days. */
async function likelyRequests({ employee, start_date, end_date }: Application) {
  // The own query has no variables for days, so the first 20 requests are fetched and isThis does
  // all the narrowing.
  if (!employee) {
    const asked = { page: 1, limit: 20 };
    return (await runOperation<StoreDateOffRequestQuery>(ownRequestsQuery, asked)).storeDateOffRequest;
  }
  const answer = await runOperation<ManageStoreDateOffRequestQuery>(managedRequestsQuery, {
    employee_id_like: employee.employee_id,
    date_off_greater_than_equal: start_date,
    date_off_less_than_equal: end_date,
  });
  return answer.manageStoreDateOffRequest;
}

/** Files a request for leave, once. */
export function fileLeave(application: Application) {
  // These three are taken out because the mutations want them as ids. The four fields left in rest
  // already bear the names of the variables.
  const { employee, typeId, substitute, ...rest } = application;
  const wanted = { ...rest, person_in_charge: substitute?.db_id ?? null };
  // All conditions must hold. Descriptions are compared trimmed, so " flu " matches a stored
  // "flu", and a stored null equals a blank one. Without a substitute on either side both names
  // are undefined and agree. Cancelled and declined requests don't count, so the same days can be
  // asked for again.
  const isThis = (request: LeaveRequest) =>
    request.start_date_off === rest.start_date &&
    request.end_date_off === rest.end_date &&
    request.storeDateOffType?.db_id === typeId &&
    (request.description ?? '').trim() === rest.description.trim() &&
    // Who gives no number may get one from the service.
    (!rest.emergency_phone || request.emergency_phone === rest.emergency_phone) &&
    request.personInCharge?.name === substitute?.name &&
    (!employee || request.user?.name === employee.name) &&
    request.db_status !== CANCELLED &&
    request.db_status !== DECLINED;

  // The name is built from the employee and the days alone; applications that differ just in type
  // or description share it.
  return sendOnce<unknown>({
    name: `leave of ${employee?.db_id ?? 'oneself'} from ${rest.start_date} to ${rest.end_date}`,
    send: () =>
      employee?.db_id
        ? runOperation<ManageCreateStoreDateOffRequestMutation>(managersMutation, {
            ...wanted,
            type: typeId,
            employee: employee.db_id,
          })
        : runOperation<CreateStoreDateOffRequestMutation>(ownMutation, { ...wanted, type_id: typeId }),
    // Gives the first match, or undefined where the list is null or holds none.
    findDone: async () => (await likelyRequests(application))?.find(isThis),
  });
}
