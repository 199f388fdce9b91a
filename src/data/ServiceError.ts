import { UNKNOWN_ERROR } from '@/config/UNKNOWN_ERROR';

import type { GraphqlError } from './graphql/graphqlFetch';

/** A service answered with a refusal, or not at all. Its message can be shown as it is. */
export class ServiceError extends Error {
  constructor(
    message?: string | null,
    readonly errors: readonly GraphqlError[] = [],
  ) {
    super(message || UNKNOWN_ERROR);
    this.name = 'ServiceError';
  }
}

/** What to say of a failure; `unknown` where the service gave no reason. */
export const messageOf = (error: unknown, unknown = UNKNOWN_ERROR): string =>
  error instanceof ServiceError && error.message !== UNKNOWN_ERROR ? error.message : unknown;
