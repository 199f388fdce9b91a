import {
  createOperationDescriptor,
  getRequest,
  Observable,
  type GraphQLResponse,
  type GraphQLSingularResponse,
  type GraphQLTaggedNode,
  type OperationDescriptor,
  type OperationType,
  type UploadableMap,
} from 'relay-runtime';

import type { SentFile } from '../multipart';
import { environmentOf } from './graphEnvironment';
import type { GraphqlError } from './errorNominalize';
import { failureOf } from './graphqlFetch';
import { cacheEdition } from './responseCache';

const declaredIn = (operation: GraphQLTaggedNode) =>
  getRequest(operation).operation.argumentDefinitions.map(({ name }) => name);

/** Whether an operation takes a variable of this name. */
export const takesVariable = (operation: GraphQLTaggedNode, name: string) =>
  declaredIn(operation).includes(name);

/** Relay drops what a document doesn't declare: a field would be typed, "saved", and never sent. */
function checkVariables(operation: GraphQLTaggedNode, variables: Record<string, unknown>) {
  const declared = declaredIn(operation);
  const unknown = Object.keys(variables).filter(
    (name) => variables[name] !== undefined && !declared.includes(name),
  );
  if (unknown.length > 0)
    throw new Error(`${getRequest(operation).params.name} does not declare ${unknown.join(', ')}`);
}

/** Asks, and lets other screens know the answer too, unless something has changed since: they may show what is newer. */
async function ask(operation: OperationDescriptor) {
  const environment = environmentOf(operation.request.node);
  const { node, variables, cacheConfig } = operation.request;
  const edition = cacheEdition();
  const network = environment.getNetwork();
  const answer = await network.execute(node.params, variables, cacheConfig ?? {}).toPromise();
  if (answer && edition === cacheEdition())
    await environment
      .executeWithSource({ operation, source: Observable.from<GraphQLResponse>(answer) })
      .toPromise();
  return answer;
}

/**
 * Runs an operation at the service, never from the cache: a mutation, or a query whose answer must be fresh.
 * Photos travel along under "images", or under the names that they come with.
 * Rejects on any error in the answer to a mutation, so what resolves was done. Of a list, a row that could not be
 * given may be missing.
 */
export function runOperation<Operation extends OperationType>(
  operation: GraphQLTaggedNode,
  variables: Operation['variables'],
  photos: readonly SentFile[] | Record<string, SentFile> = [],
): Promise<Operation['response']> {
  if (__DEV__) checkVariables(operation, variables);
  const request = getRequest(operation);
  const descriptor = createOperationDescriptor(request, variables, {
    force: true,
    metadata: { given: Object.keys(variables).filter((name) => variables[name] !== undefined) },
  });
  const named = Array.isArray(photos) ? { images: photos as readonly SentFile[] } : photos;
  const uploadables =
    Object.values(named).flat().length > 0 ? (named as unknown as UploadableMap) : undefined;
  const isMutation = request.params.operationKind === 'mutation';
  const running = isMutation
    ? environmentOf(operation).executeMutation({ operation: descriptor, uploadables }).toPromise()
    : ask(descriptor);

  return running.then((answer) => {
    const { data, errors } = answer as GraphQLSingularResponse & { errors?: GraphqlError[] };
    if (!data || (isMutation && errors?.length)) throw failureOf({ data, errors });
    return data as Operation['response'];
  });
}
