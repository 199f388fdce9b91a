import type { GraphQLTaggedNode, OperationType } from 'relay-runtime';

import { usePagedQuery } from './usePagedQuery';

/** All rows of a query at once, for what is searched and sorted on the phone: none before the last has arrived. */
export function useWholeQuery<Operation extends OperationType>(
  operation: GraphQLTaggedNode,
  variables: Omit<Operation['variables'], 'page' | 'limit'>,
) {
  const source = usePagedQuery<Operation>(operation, variables, { limit: 256, loadAll: true });
  const { rows, isLoaded, loading, failure } = source;
  const hasAll = isLoaded && !loading && !failure;
  return {
    ...source,
    rows: hasAll ? rows : [],
    isLoaded: hasAll,
    isWhole: true,
    loading: loading && ('first' as const),
    failure: failure && { ...failure, of: 'first' as const },
  };
}
