import { graphql } from 'relay-runtime';

import type { StoreCourseApproveDenyRegistrationMutation } from '@/__generated__/StoreCourseApproveDenyRegistrationMutation.graphql';
import type { StoreCourseRegistrationTrainingQuery } from '@/__generated__/StoreCourseRegistrationTrainingQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { findListed } from '@/data/once/findListed';
import { MovedOnError } from '@/data/once/MovedOnError';
import { sendOnce } from '@/data/once/sendOnce';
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

const idsOf = (registrations: readonly Registration[]) => registrations.flatMap(({ db_id }) => db_id ?? []);

/** Those of the registrations that are listed under a status now. The service finds them by their employee alone. */
function findUnder(tracking_status: 'Registered' | 'Approved', wanted: readonly Registration[]) {
  const [first, ...others] = wanted;
  const employee_id = others.length === 0 ? first?.attendee?.employee_id : undefined;
  return findListed<Registration>(
    async (place) => {
      const asked = {
        ...place,
        tracking_status,
        // The service may write the ID as a number, but takes only a text.
        ...(employee_id && { employee_name_like: String(employee_id) }),
      };
      const { storeCourseRegistrationTraining: page } =
        await runOperation<StoreCourseRegistrationTrainingQuery>(registrationsQuery, asked);
      // No list at all doesn't say that a colleague was faster.
      if (!page) throw new ServiceError();
      return page;
    },
    ({ db_id }) => db_id ?? 0,
    idsOf(wanted),
  );
}

const isAmong = (seen: Registration, found: readonly Registration[]) =>
  found.some(({ db_id }) => db_id === seen.db_id);

/** Nobody has decided on it since it was seen: the first of two approvals may leave it under "Registered". */
const stillWaits = (seen: Registration, registered: readonly Registration[]) =>
  registered.some(
    ({ db_id, is_approved_supervisor }) =>
      db_id === seen.db_id && is_approved_supervisor === seen.is_approved_supervisor,
  );

export interface Decision {
  action: 'Approve' | 'Deny';
  /** Why it is denied. */
  reason?: string;
}

/**
 * Approves or denies one registration, or several at once, and gives those that it was done to: where a colleague was
 * faster, nothing is sent. It rejects only when nothing was done, or when nobody can tell.
 */
export async function decideOn(
  wanted: Registration | readonly Registration[],
  { action, reason }: Decision,
): Promise<readonly Registration[]> {
  const isOne = 'db_id' in wanted;
  const seen = isOne ? [wanted] : wanted;
  let waiting: readonly Registration[] = [];

  const decision = sendOnce<readonly Registration[]>({
    name: `${action} of registrations ${idsOf(seen).join()}`,
    content: reason,
    begin: async () => {
      const registered = await findUnder('Registered', seen);
      waiting = seen.filter((registration) => stillWaits(registration, registered));
      if (waiting.length === 0) throw new MovedOnError(waiting);
      return idsOf(waiting);
    },
    findDone: async (mark) => {
      const sent = seen.filter(({ db_id }) => (mark as readonly unknown[]).includes(db_id));
      const registered = await findUnder('Registered', sent);
      if (sent.some((registration) => stillWaits(registration, registered))) return null;
      const approved = await findUnder('Approved', sent);
      const done = sent.filter(
        (one) => (isAmong(one, registered) || isAmong(one, approved)) === (action === 'Approve'),
      );
      return done.length > 0 ? done : null;
    },
    send: async () => {
      const ids = idsOf(waiting);
      const answer = await runOperation<StoreCourseApproveDenyRegistrationMutation>(mutation, {
        ...(isOne ? { course_attendee: ids[0] } : { course_attendee_multi: ids }),
        action,
        ...(reason !== undefined && { reason }),
      });
      return answer.storeCourseApproveDenyRegistration && waiting;
    },
  });

  const { result, isEarlier } = await decision.catch((error: unknown) => {
    if (error instanceof MovedOnError) return { result: [], isEarlier: false };
    throw error;
  });
  if (isEarlier) throw new ServiceError('Đăng ký đã bị từ chối ở lần gửi trước, với lý do khi đó.');
  return result;
}
