import {
  Environment,
  Network,
  QueryResponseCache,
  RecordSource,
  Store,
  type FetchFunction,
  type GraphQLResponse,
} from 'relay-runtime';

import { ROOT_LINK, VariableConstants } from '@/config/settings';
import { os } from '@/platform/os';
import { storage } from '@/platform/storage';

import { AlreadyShownError, isAuthStatus } from '../AlreadyShownError';
import { authFailure, currentSession } from '../authFailure';
import { appendFiles, type Uploadables } from '../multipart';
import { ServiceError } from '../ServiceError';
import { APP_KEY_HEADER, hasFailed, type GraphqlAnswer } from './graphqlFetch';

const records = new RecordSource();

export const graphRecordStore = new Store(records);
export const graphResponseCache = new QueryResponseCache({ size: 250, ttl: 300_000 });

const NEVER_FROM_CACHE = ['DrawerQuery'];
/** Home asks this one for everybody; who may not see it simply sees no figures. */
const SILENT_WHEN_FORBIDDEN = 'StoreKpiRevenueBiQuery';

/** What one employee has loaded, the next one on this phone never sees. */
export function forgetGraphData() {
  graphResponseCache.clear();
  records.clear();
}

function headers(token: string) {
  return {
    [VariableConstants.authTokenHeader]: token,
    Accept: 'application/json',
    [APP_KEY_HEADER]: os,
    [VariableConstants.talvenoriaEcomerceApiTokenId]: storage.get('ecomerce_token_id') ?? '',
    [VariableConstants.talvenoriaEcomerceApiToken]: storage.get('ecomerce_access_token') ?? '',
    [VariableConstants.talvenoriaEcomerceApiRefreshToken]: storage.get('ecomerce_refresh_token') ?? '',
  };
}

async function multipartBody(query: string, variables: object, uploadables: Uploadables) {
  const form = new FormData();
  form.append('query', query);
  form.append('variables', JSON.stringify(variables));
  return appendFiles(form, uploadables);
}

/** The runtime puts null for every variable that was not given, which a service could take for a filter. */
const withoutNulls = (variables: object) =>
  Object.fromEntries(Object.entries(variables).filter(([, value]) => value !== null));

const send: FetchFunction = async (operation, variables, cacheConfig, uploadables) => {
  const session = currentSession();
  const token = storage.get('token') ?? '';
  const cacheKey = `${operation.name} - ${token}`;
  const mayAnswerFromCache =
    !cacheConfig.force &&
    operation.operationKind === 'query' &&
    !NEVER_FROM_CACHE.some((name) => cacheKey.includes(name));

  const cached = mayAnswerFromCache ? graphResponseCache.get(cacheKey, variables) : null;
  if (cached) return cached;
  if (cacheConfig.force) graphResponseCache.clear();

  const query = operation.text ?? '';
  const given = operation.operationKind === 'query' ? withoutNulls(variables) : variables;
  const answer = await fetch(`${ROOT_LINK.API_URL}/graphql`, {
    method: 'POST',
    ...(uploadables
      ? {
          headers: headers(token),
          body: await multipartBody(query, given, uploadables as unknown as Uploadables),
        }
      : {
          headers: { ...headers(token), 'Content-Type': 'application/json' },
          body: JSON.stringify({ query, variables: given }),
        }),
  });

  if (isAuthStatus(answer.status)) {
    const isSilent = answer.status === 403 && operation.name === SILENT_WHEN_FORBIDDEN;
    throw isSilent ? new AlreadyShownError(403) : authFailure(answer.status, session);
  }

  const result = (await answer.json()) as GraphqlAnswer;
  if (hasFailed(result)) throw new ServiceError(result.errors?.[0]?.message, result.errors);
  // A sign-out may have emptied the cache while this answer was on its way.
  if (answer.status === 200 && !result.errors?.length && session === currentSession()) {
    graphResponseCache.set(cacheKey, variables, result as GraphQLResponse);
  }
  return result as GraphQLResponse;
};

/** The one way of the app's compiled operations to the main service. */
export const graphEnvironment = new Environment({
  network: Network.create(send),
  store: graphRecordStore,
});
