import type { RestAnswer } from '@/store/RestAnswer';

import { AlreadyShownError, isAuthStatus } from '../AlreadyShownError';
import { authFailure, currentSession, inSession } from '../authFailure';
import { checkGateway, refusalUnlessBroken } from '../NoAnswerError';
import { ServiceError } from '../ServiceError';

/** The form in which most services answer. */
export interface RestEnvelope<RecordType = unknown> {
  meta?: { message?: string; code?: number | string };
  data?: {
    record?: RecordType;
    records?: RecordType[];
    pagination?: { next?: string | null; total_records?: number };
  };
  message?: string;
}

export interface Asker {
  /** What needs no dialog, for nobody asked for this load: what the employee may not see (403), or an unknown one (401). */
  unsaid?: readonly number[];
}

/** For what home asks by the way. Whether the session has ended, the main service says. */
export const quietly: Asker = { unsaid: [401, 403] };

/** Most services say it in the envelope, some by the answer's status. */
type SuccessTest = (envelope: RestEnvelope, status: number) => boolean;

export const saysSuccess = ({ meta }: RestEnvelope) => meta?.message === 'Success';
export const saysCode200 = ({ meta }: RestEnvelope) => Number(meta?.code) === 200;
/** For services whose only word of success is their data. Where there are none, they write null and a good code. */
export const hasData = ({ meta, data }: RestEnvelope) =>
  Boolean(data) || (data === null && saysCode200({ meta }));
/** For services whose refusals may hold data too, and whose successes none: the HTTP status tells them apart. */
export const saysOk: SuccessTest = ({ meta, data }, status) =>
  (status === 200 || status === 201) && (meta !== undefined || data !== undefined);

/** Why a service refuses. An answer that speaks of success, but lacks what was asked for, gives no reason. */
export const reasonOf = ({ meta, message }: RestEnvelope) =>
  saysSuccess({ meta }) ? undefined : (meta?.message ?? message);

/** The answer of a service, whatever it says; a failure where none came. */
export async function answered<Answer extends Pick<RestAnswer, 'status' | 'isUnsent'>>(
  call: Promise<Answer>,
) {
  const answer = await inSession(call);
  checkGateway(answer.status, answer.isUnsent);
  return answer;
}

/**
 * The one ending of a REST call. Resolves with the envelope's data when the service reports success;
 * else rejects: the session or permission dialog is up, or the service's message is there to be shown.
 */
export async function restResult<RecordType>(
  call: Promise<RestAnswer>,
  isSuccess: SuccessTest = saysSuccess,
  { unsaid = [] }: Asker = {},
): Promise<NonNullable<RestEnvelope<RecordType>['data']>> {
  const session = currentSession();
  const { status, data } = await answered(call);
  if (isAuthStatus(status))
    throw unsaid.includes(status) ? new AlreadyShownError(status) : authFailure(status, session);
  const envelope = (typeof data === 'object' && data ? data : {}) as RestEnvelope<RecordType>;
  if (!isSuccess(envelope, Number(status)))
    throw refusalUnlessBroken(new ServiceError(reasonOf(envelope)), status, envelope.meta?.code);
  // After a change, some services write no more than a word or a number.
  const found = typeof envelope.data === 'object' ? (envelope.data ?? {}) : {};
  // For a list with nothing in it, some services write null or {}.
  const isEmpty = 'records' in found && Object.keys(found.records ?? {}).length === 0;
  return isEmpty ? { ...found, records: undefined } : found;
}
