import { getRequest, type GraphQLTaggedNode, type OperationType } from 'relay-runtime';

import { askGraphql } from './askGraphql';

/**
 * A worker's call, past the record store and the cache: `const getStore = postOperation<getStoreQuery>(graphql`…`)`
 * An ended session or a missing permission raises its dialog, unless the caller makes its own failure of it.
 */
export const postOperation =
  <Operation extends OperationType>(
    operation: GraphQLTaggedNode,
    refused?: (status: 401 | 403, session: number) => Error,
  ) =>
  async (variables: Operation['variables']): Promise<Operation['response']> =>
    (await askGraphql(getRequest(operation).params, variables, { refused })).data as Operation['response'];

/** The same for an operation that asks for one field: resolves with what the service sent under it. */
export const postForField = <Operation extends OperationType>(operation: GraphQLTaggedNode) => {
  type Response = Operation['response'];
  const post = postOperation<Operation>(operation);
  return async (variables: Operation['variables']) =>
    Object.values((await post(variables)) as object)[0] as Response[keyof Response];
};
