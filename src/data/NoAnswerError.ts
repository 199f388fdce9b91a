import { messageOf, ServiceError } from './ServiceError';

/** No answer came, or none that tells, so nobody knows whether the service did what was asked. */
export class NoAnswerError extends ServiceError {
  constructor(
    message = 'Lỗi kết nối',
    /** The phone has no network, so nothing left it. */
    readonly isUnsent = false,
  ) {
    super(message);
    this.name = 'NoAnswerError';
  }
}

/** Only a service that gives its reason has surely done nothing. */
export const isRefusal = (error: unknown) => !(error instanceof NoAnswerError) && messageOf(error, '') !== '';

/** With 502 and 504 a gateway speaks for a service that kept silent, and may have done the work all the same. */
const isSilence = (status?: number) => status === undefined || status === 502 || status === 504;

/**
 * A service that breaks, rather than refuses, may have done the work before: then, too, nobody knows. Some say so by the
 * answer's status, some by a code in it.
 */
export const refusalUnlessBroken = (refusal: ServiceError, ...codes: readonly unknown[]): ServiceError =>
  codes.some((code) => /^5\d\d$/.test(String(code))) ? new NoAnswerError(refusal.message) : refusal;

const TOO_LARGE = 413;

/** Throws where an answer is not the service's own: none came, or a gateway let nothing through to it. */
export function checkGateway(status?: number, isUnsent?: boolean) {
  if (isSilence(status)) throw new NoAnswerError(undefined, isUnsent);
  if (status === TOO_LARGE)
    throw new ServiceError('Ảnh quá dung lượng nên chưa gửi được. Vui lòng bớt ảnh hoặc thay ảnh nhỏ hơn.');
}

/** For `catch`: says in the feature's own words that an answer got lost, and leaves other failures as they are. */
export const ifLost = (message: string) => (error: unknown) => {
  throw error instanceof NoAnswerError && !error.isUnsent ? new NoAnswerError(message) : error;
};
