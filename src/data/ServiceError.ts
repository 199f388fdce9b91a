import { UNKNOWN_ERROR } from '@/config/UNKNOWN_ERROR';

import { errorNominalize, type GraphqlError } from './graphql/errorNominalize';

/** A service refused, or its answer can't be read. The message can be shown as it is. */
export class ServiceError extends Error {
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
export const messageOf = (error: unknown, unknown = UNKNOWN_ERROR): string =>
  error instanceof ServiceError && error.message !== UNKNOWN_ERROR ? error.message : unknown;
