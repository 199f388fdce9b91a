import { ALREADY_SHOWN, AlreadyShownError } from './AlreadyShownError';
import { ServiceError } from './ServiceError';
import { useCutOff } from './useCutOff';

type Outcome = { hasError: boolean; message?: string } | null | undefined;

/** The store keeps only what is said of a failure. This makes a failure of it again, also one that was shown already. */
export function storedFailure(outcome: Outcome) {
  if (!outcome?.hasError) return undefined;
  const { message } = outcome;
  const status = ([401, 403] as const).find((each) => ALREADY_SHOWN[each] === message);
  return status ? new AlreadyShownError(status) : new ServiceError(message);
}

/** The same for a screen, which loads again where the end of a session was the reason. */
export function useStoredFailure(outcome: Outcome, load: () => void) {
  const failure = storedFailure(outcome);
  useCutOff(failure, load);
  return failure;
}
