import { UNKNOWN_ERROR } from '@/config/UNKNOWN_ERROR';
import { ExpectedFailure } from '@/platform/ExpectedFailure';

import { errorNominalize, type GraphqlError } from './graphql/errorNominalize';
import { reportFault } from './reportFault';

/** A service refused, or its answer can't be read. The message can be shown as it is. */
export class ServiceError extends ExpectedFailure {
  constructor(
    message?: string | null,
    readonly errors: readonly GraphqlError[] = [],
  ) {
    super(message || UNKNOWN_ERROR);
    this.name = 'ServiceError';
  }
}

/** A refusal in the words of its first error; where fields were refused, what is said of the first one. */
export const refusalOf = (errors: readonly GraphqlError[] = []) =>
  new ServiceError(Object.values(errorNominalize(errors.slice(0, 1))).find(Boolean), errors);

/** What to say of a failure; `unknown` where the service gave no reason. */
export function messageOf(error: unknown, unknown = UNKNOWN_ERROR): string {
  reportFault(error);
  return error instanceof ServiceError && error.message !== UNKNOWN_ERROR ? error.message : unknown;
}
