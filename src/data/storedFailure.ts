import { ALREADY_SHOWN, AlreadyShownError } from './AlreadyShownError';
import { ServiceError } from './ServiceError';

/** The store keeps only what is said of a failure. This makes a failure of it again, also one that was shown already. */
export function storedFailure(outcome: { hasError: boolean; message?: string } | null | undefined) {
  if (!outcome?.hasError) return undefined;
  const { message } = outcome;
  const status = ([401, 403] as const).find((each) => ALREADY_SHOWN[each] === message);
  return status ? new AlreadyShownError(status) : new ServiceError(message);
}
