import type { GraphQLTaggedNode, OperationType } from 'relay-runtime';

import { usePagedQuery } from './usePagedQuery';

/** All rows of a query at once, for what is searched and sorted on the phone. */
export const useWholeQuery = <Operation extends OperationType>(
  operation: GraphQLTaggedNode,
  variables: Omit<Operation['variables'], 'page' | 'limit'>,
  { skip }: { skip?: boolean } = {},
) => usePagedQuery<Operation>(operation, variables, { limit: 250, loadAll: true, skip });
