import type { GraphQLTaggedNode, OperationType } from 'relay-runtime';

import { runOperation } from '@/data/graphql/runOperation';

import { usePagedList, type PagedListOptions, type PagedSource, type Rows } from './usePagedList';

type RowOf<List> = List extends readonly (infer Row)[] ? NonNullable<Row> : never;
type RowsOf<Response> = RowOf<NonNullable<Response[keyof Response]>>;

/** The rows of a query whose one root field is a list with the arguments `page` and `limit`. */
export function usePagedQuery<Operation extends OperationType>(
  operation: GraphQLTaggedNode,
  variables: Omit<Operation['variables'], 'page' | 'limit'>,
  options?: Omit<PagedListOptions<RowsOf<Operation['response']>, object>, 'loadPage' | 'variables'>,
): PagedSource<RowsOf<Operation['response']>> {
  return usePagedList({
    ...options,
    variables,
    loadPage: async (asked) => {
      const answer = await runOperation<Operation>(operation, asked);
      return Object.values(answer as object)[0] as Rows<RowsOf<Operation['response']>>;
    },
  });
}
