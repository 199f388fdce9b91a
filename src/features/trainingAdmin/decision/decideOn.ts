import { graphql } from 'relay-runtime';

import type { StoreCourseApproveDenyRegistrationMutation } from '@/__generated__/StoreCourseApproveDenyRegistrationMutation.graphql';
import type { StoreCourseRegistrationTrainingQuery } from '@/__generated__/StoreCourseRegistrationTrainingQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { beforeSending } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { registrationsQuery, type Registration } from '../registrations';

const mutation = graphql`
  mutation StoreCourseApproveDenyRegistrationMutation(
    $course_attendee: Int
    $action: String!
    $reason: String
    $course_attendee_multi: [Int]
  ) {
    storeCourseApproveDenyRegistration(
      course_attendee: $course_attendee
      action: $action
      reason: $reason
      course_attendee_multi: $course_attendee_multi
    ) {
      id
      db_id
    }
  }
`;

const PAGE = 256;

/** Those of the registrations that are listed under a status now. The service finds them by their employee alone. */
async function findUnder(tracking_status: 'Registered' | 'Approved', wanted: readonly Registration[]) {
  const [first, ...others] = wanted;
  const employee_name_like = others.length === 0 ? first?.attendee?.employee_id : undefined;
  const found = new Map<Registration['db_id'], Registration>();
  for (let page = 1; ; page++) {
    const { storeCourseRegistrationTraining: rows } =
      await runOperation<StoreCourseRegistrationTrainingQuery>(registrationsQuery, {
        page,
        limit: PAGE,
        tracking_status,
        ...(employee_name_like && { employee_name_like }),
      });
    rows?.forEach((row) => found.set(row.db_id, row));
    if ((rows?.length ?? 0) < PAGE || wanted.every(({ db_id }) => found.has(db_id))) return found;
  }
}

type Found = Awaited<ReturnType<typeof findUnder>>;

/** Nobody has decided on it since it was seen: the first of two approvals may leave it under "Registered". */
const stillWaits = (seen: Registration, registered: Found) =>
  registered.has(seen.db_id) &&
  registered.get(seen.db_id)?.is_approved_supervisor === seen.is_approved_supervisor;

export interface Decision {
  action: 'Approve' | 'Deny';
  /** Why it is denied. */
  reason?: string;
}

/**
 * Approves or denies one registration, or several at once, and gives those that it was done to: where a colleague was
 * faster, nothing is sent. It rejects only when nothing was done, or when nobody can tell.
 */
export function decideOn(wanted: Registration | readonly Registration[], { action, reason }: Decision) {
  const isOne = 'db_id' in wanted;
  const seen = isOne ? [wanted] : wanted;
  return sendOnce<readonly Registration[]>({
    name: [action, 'registrations', ...seen.map(({ db_id }) => db_id), reason].join(' '),
    send: async () => {
      const registered = await findUnder('Registered', seen).catch(beforeSending);
      const waiting = seen.filter((registration) => stillWaits(registration, registered));
      if (waiting.length === 0) return [];
      const ids = waiting.map(({ db_id }) => db_id);
      const answer = await runOperation<StoreCourseApproveDenyRegistrationMutation>(mutation, {
        ...(isOne ? { course_attendee: ids[0] } : { course_attendee_multi: ids }),
        action,
        ...(reason !== undefined && { reason }),
      });
      if (!answer.storeCourseApproveDenyRegistration) throw new ServiceError();
      return waiting;
    },
    findDone: async () => {
      const registered = await findUnder('Registered', seen);
      if (seen.some((registration) => stillWaits(registration, registered))) return null;
      const approved = await findUnder('Approved', seen);
      const done = seen.filter(
        ({ db_id }) => (registered.has(db_id) || approved.has(db_id)) === (action === 'Approve'),
      );
      return done.length > 0 ? done : null;
    },
  });
}
