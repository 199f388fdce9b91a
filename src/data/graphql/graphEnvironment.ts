import {
  Environment,
  getRequest,
  Network,
  Observable,
  RecordSource,
  Store,
  type FetchFunction,
  type GraphQLResponse,
  type GraphQLTaggedNode,
} from 'relay-runtime';

import { storage } from '@/platform/storage';

import { AlreadyShownError } from '../AlreadyShownError';
import { authFailure } from '../authFailure';
import type { Uploadables } from '../multipart';
import { reportFault } from '../reportFault';
import { askGraphql, serviceOf, type GraphqlService } from './askGraphql';
import { cacheEdition, forgetAnswers, graphResponseCache } from './responseCache';

const NEVER_FROM_CACHE = ['DrawerQuery'];
/** Home asks this one for everybody; who may not see it simply sees no figures. */
const SILENT_WHEN_FORBIDDEN = 'StoreKpiRevenueBiQuery';

/** The runtime puts null for every variable that was not given, which a service could take for a filter. */
const withoutNulls = (variables: object) =>
  Object.fromEntries(Object.entries(variables).filter(([, value]) => value !== null));

/** In a change, a null that was given says that there is nothing; what was not given stays away. */
const onlyGiven = (variables: object, given: readonly string[]) =>
  Object.fromEntries(Object.entries(variables).filter(([name]) => given.includes(name)));

const send: FetchFunction = async (operation, variables, cacheConfig, uploadables) => {
  const cacheKey = `${operation.name} - ${storage.get('token') ?? ''}`;
  const isQuery = operation.operationKind === 'query';
  const mayAnswerFromCache =
    !cacheConfig.force && isQuery && !NEVER_FROM_CACHE.some((name) => cacheKey.includes(name));

  const cached = mayAnswerFromCache ? graphResponseCache.get(cacheKey, variables) : null;
  if (cached) return cached;
  if (cacheConfig.force) graphResponseCache.clear();

  const edition = cacheEdition();
  const given = (cacheConfig.metadata?.given as readonly string[] | undefined) ?? Object.keys(variables);
  const sent = isQuery ? withoutNulls(variables) : onlyGiven(variables, given);
  const { status, ...result } = await askGraphql(operation, sent, {
    uploadables: (uploadables ?? undefined) as Uploadables | undefined,
    refused: (refusal, session) =>
      refusal === 403 && operation.name === SILENT_WHEN_FORBIDDEN
        ? new AlreadyShownError(403)
        : authFailure(refusal, session),
  });
  if (isQuery && status === 200 && !result.errors?.length && edition === cacheEdition()) {
    graphResponseCache.set(cacheKey, variables, result as GraphQLResponse);
  }
  return result as GraphQLResponse;
};

// Relay itself would keep silent about what goes wrong while an answer is taken over.
Observable.onUnhandledError(reportFault);

/** Records of two types may have the same id, such as the choices of two fields of a form. */
const getDataID = ({ id }: { id?: unknown }, type: string) => (id ? `${type}:${String(id)}` : undefined);

/** Each service numbers its records by itself, so each has a store of its own. */
function createEnvironment() {
  const records = new RecordSource();
  return {
    records,
    environment: new Environment({ network: Network.create(send), store: new Store(records), getDataID }),
  };
}

const services: Record<GraphqlService, ReturnType<typeof createEnvironment>> = {
  main: createEnvironment(),
  cash: createEnvironment(),
  planogram: createEnvironment(),
};

/** The records of the service that the operation belongs to, and the way there. */
export const environmentOf = (operation: GraphQLTaggedNode) =>
  services[serviceOf(getRequest(operation).params)].environment;

/** What one employee has loaded, the next one on this phone never sees. */
export function forgetGraphData() {
  forgetAnswers();
  Object.values(services).forEach(({ records }) => records.clear());
}
