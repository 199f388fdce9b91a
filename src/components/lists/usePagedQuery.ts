import type { GraphQLTaggedNode, OperationType } from 'relay-runtime';

import type { RowOf } from '@/store/kit/RowOf';
import { runOperation, takesVariable } from '@/data/graphql/runOperation';
import type { Rows } from '@/store/lists/givenRows';

import { usePagedList, type PagedListOptions, type PagedSource } from './usePagedList';

type Variables<Operation extends OperationType> = Omit<Operation['variables'], 'page' | 'limit'>;
type Options<Row> = Omit<PagedListOptions<Row>, 'loadPage' | 'variables'>;

type Field<Operation extends OperationType> = keyof Operation['response'] & string;
type IsOne<Name, All = Name> = Name extends unknown ? ([All] extends [Name] ? true : false) : never;
/** The query's root field, if it has just the one. */
type OnlyField<Operation extends OperationType> =
  IsOne<Field<Operation>> extends true ? Field<Operation> : never;

/**
 * The rows of a query whose root field is a list with the arguments `page` and `limit`.
 *
 * Where other fields stand beside it, such as a permission or a total, name the list's, and find them in `beside`:
 * `usePagedQuery<ChecksQuery, 'checks'>(query, variables, { field: 'checks' })`
 */
export function usePagedQuery<Operation extends OperationType>(
  operation: GraphQLTaggedNode,
  variables: Variables<Operation>,
  options?: Options<RowOf<Operation, OnlyField<Operation>>>,
): PagedSource<RowOf<Operation, OnlyField<Operation>>>;
export function usePagedQuery<Operation extends OperationType, Name extends Field<Operation>>(
  operation: GraphQLTaggedNode,
  variables: Variables<Operation>,
  options: Options<RowOf<Operation, Name>> & { field: Name },
): PagedSource<RowOf<Operation, Name>, Operation['response']>;
export function usePagedQuery<Row>(
  operation: GraphQLTaggedNode,
  variables: object,
  { field, ...options }: Options<Row> & { field?: string } = {},
): PagedSource<Row, object> {
  return usePagedList<Row, object, object>({
    ...options,
    variables,
    loadPage: async ({ page, limit, ...asked }) => {
      const place = {
        ...(takesVariable(operation, 'page') && { page }),
        ...(takesVariable(operation, 'limit') && { limit }),
      };
      const beside = (await runOperation(operation, { ...asked, ...place })) as Record<string, Rows<Row>>;
      return { records: field ? beside[field] : Object.values(beside)[0], beside };
    },
  });
}
