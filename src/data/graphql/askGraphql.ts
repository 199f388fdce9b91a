import { getRequest, type GraphQLTaggedNode, type RequestParameters } from 'relay-runtime';

import { isAuthStatus } from '../AlreadyShownError';
import { authFailure, currentSession, inSession } from '../authFailure';
import type { Uploadables } from '../multipart';
import { checkGateway, refusalUnlessBroken } from '../NoAnswerError';
import { withoutGaps } from '../withoutGaps';
import { failureOf, get, getCash, getPOG, hasFailed, parseResult, type GraphqlAnswer } from './graphqlFetch';
import { forgetAnswers } from './responseCache';

const services = { main: get, cash: getCash, planogram: getPOG };

export type GraphqlService = keyof typeof services;

const homes = new WeakMap<RequestParameters, GraphqlService>();

/**
 * Says that an operation belongs to another service than the main one. Screens and workers run it like any other:
 * `const racksQuery = atService('planogram', graphql`…`)`
 */
export function atService(service: GraphqlService, operation: GraphQLTaggedNode): GraphQLTaggedNode {
  homes.set(getRequest(operation).params, service);
  return operation;
}

export const serviceOf = (operation: RequestParameters): GraphqlService => homes.get(operation) ?? 'main';

interface Extras {
  uploadables?: Uploadables;
  /** Makes the failure of an ended session or a missing permission; by default its dialog is raised. */
  refused?: (status: 401 | 403, session: number) => Error;
}

/** The one door to all GraphQL services. It resolves when the service did what was asked, and only then. */
export async function askGraphql(
  operation: RequestParameters,
  variables: object,
  { uploadables, refused = authFailure }: Extras = {},
): Promise<GraphqlAnswer & { status: number }> {
  const session = currentSession();
  try {
    const post = services[serviceOf(operation)];
    const answer = await inSession(post({ query: operation.text ?? '', variables, uploadables }));
    checkGateway(answer.status);
    if (isAuthStatus(answer.status)) throw refused(answer.status, session);
    const result = parseResult(answer);
    if (hasFailed(result)) throw refusalUnlessBroken(failureOf(result), answer.status);
    const fields = Object.entries(result.data ?? {}).map(([name, field]) => [
      name,
      withoutGaps(field, Array.isArray(field) && 'page' in variables),
    ]);
    return { ...result, data: Object.fromEntries(fields) as GraphqlAnswer['data'], status: answer.status };
  } finally {
    // However it ended: a change may have been made though its answer got lost.
    if (operation.operationKind === 'mutation') forgetAnswers();
  }
}
