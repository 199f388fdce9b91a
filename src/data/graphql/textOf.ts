import { getRequest, type GraphQLTaggedNode } from 'relay-runtime';

/** The text of a compiled operation, for the calls that go without the record store. */
export const textOf = (operation: GraphQLTaggedNode): string => getRequest(operation).params.text ?? '';
