import type { GraphQLTaggedNode, OperationType } from 'relay-runtime';

import { isAuthStatus } from '../AlreadyShownError';
import { authFailure, currentSession } from '../authFailure';
import { ServiceError } from '../ServiceError';
import { get, hasFailed, parseResult } from './graphqlFetch';
import { textOf } from './textOf';

/**
 * A worker's call: the operation as plain text, past the record store and the cache.
 * `const getStore = postOperation<getStoreQuery>(graphql`…`)`
 * An ended session or a missing permission raises its dialog, unless the caller makes its own failure of it.
 */
export const postOperation =
  <Operation extends OperationType>(
    operation: GraphQLTaggedNode,
    refused: (status: 401 | 403, session: number) => Error = authFailure,
  ) =>
  async (variables: Operation['variables']): Promise<Operation['response']> => {
    const session = currentSession();
    const answer = await get({ query: textOf(operation), variables });
    if (isAuthStatus(answer.status)) throw refused(answer.status, session);
    const result = await parseResult(answer);
    if (hasFailed(result)) {
      const message = result.errors?.[0]?.message;
      throw message ? new ServiceError(message, result.errors) : new Error('An answer without data');
    }
    return result.data as Operation['response'];
  };

/** The same for an operation that asks for one field: resolves with what the service sent under it. */
export const postForField = <Operation extends OperationType>(operation: GraphQLTaggedNode) => {
  type Response = Operation['response'];
  const post = postOperation<Operation>(operation);
  return async (variables: Operation['variables']) =>
    Object.values((await post(variables)) as object)[0] as Response[keyof Response];
};
