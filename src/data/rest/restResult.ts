import { isAuthStatus } from '../AlreadyShownError';
import { authFailure } from '../authFailure';
import { ServiceError } from '../ServiceError';
import type { RestAnswer } from './createRestClient';

/** The form in which most services answer. */
export interface RestEnvelope<RecordType = unknown> {
  meta?: { message?: string; code?: number | string };
  data?: {
    record?: RecordType;
    records?: RecordType[];
    pagination?: { next?: string | null };
  };
  message?: string;
}

type SuccessTest = (envelope: RestEnvelope) => boolean;

export const saysSuccess: SuccessTest = ({ meta }) => meta?.message === 'Success';
export const saysCode200: SuccessTest = ({ meta }) => Number(meta?.code) === 200;

/**
 * The one ending of a REST call. Resolves with the envelope's data when the service reports success;
 * else rejects: the session or permission dialog is up, or the service's message is there to be shown.
 */
export async function restResult<RecordType>(
  call: Promise<RestAnswer>,
  isSuccess: SuccessTest = saysSuccess,
): Promise<NonNullable<RestEnvelope<RecordType>['data']>> {
  const { status, data } = await call;
  if (isAuthStatus(status)) throw authFailure(status);
  const envelope = (typeof data === 'object' && data ? data : {}) as RestEnvelope<RecordType>;
  if (!isSuccess(envelope)) throw new ServiceError(envelope.meta?.message ?? envelope.message);
  return envelope.data ?? {};
}
