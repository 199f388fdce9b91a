import type { GraphqlError } from './graphql/graphqlFetch';

export const UNKNOWN_ERROR = 'Xảy ra lỗi không xác định';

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

export const messageOf = (error: unknown): string =>
  error instanceof ServiceError ? error.message : UNKNOWN_ERROR;
