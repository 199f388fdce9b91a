import { API_CASH_COLLECTION, API_POG_URL, ROOT_LINK, VariableConstants } from '@/config/settings';
import { os } from '@/platform/os';
import { storage } from '@/platform/storage';

import { askWithToken } from '../askWithToken';
import { callService, type ServiceAnswer } from '../callService';
import { appendFiles, type Uploadables } from '../multipart';
import { NoAnswerError } from '../NoAnswerError';
import { refusalOf, type ServiceError } from '../ServiceError';
import type { GraphqlError } from './errorNominalize';

export const APP_KEY_HEADER = 'talvenoria-user-service-employee-app-api-key';

export interface GraphqlCall {
  query: string;
  variables?: object;
  /** Files that travel along. */
  uploadables?: Uploadables;
}

async function formOf({ query, variables = {}, uploadables = {} }: GraphqlCall) {
  const form = new FormData();
  form.append('query', query);
  form.append('variables', JSON.stringify(variables));
  return appendFiles(form, uploadables);
}

async function post(address: string, call: GraphqlCall, headersFor: (token: string) => object) {
  const { query, variables, uploadables } = call;
  const body = uploadables ? await formOf(call) : JSON.stringify({ query, variables });
  return askWithToken((token) =>
    callService(address, {
      method: 'POST',
      headers: {
        accept: 'application/json',
        // A form brings its own content type.
        ...(uploadables ? {} : { 'content-type': 'application/json' }),
        Authorization: `Bearer ${token}`,
        ...headersFor(token),
      },
      body,
    }),
  );
}

const tokenHeader = (token: string) => ({ [VariableConstants.authTokenHeader]: token });

/** Posts a document to the main service, and hands back the unread answer. */
export const get = (call: GraphqlCall) =>
  post(`${ROOT_LINK.API_URL}/graphql`, call, (token) => ({
    ...tokenHeader(token),
    [APP_KEY_HEADER]: os,
    [VariableConstants.talvenoriaEcomerceApiTokenId]: storage.get('ecomerce_token_id') ?? '',
    [VariableConstants.talvenoriaEcomerceApiToken]: storage.get('ecomerce_access_token') ?? '',
    [VariableConstants.talvenoriaEcomerceApiRefreshToken]: storage.get('ecomerce_refresh_token') ?? '',
  }));

/** The same at the cash-collection service. */
export const getCash = (call: GraphqlCall) => post(API_CASH_COLLECTION, call, tokenHeader);

/** The same at the planogram service. */
export const getPOG = (call: GraphqlCall) =>
  post(`${API_POG_URL}/graphql`, call, () => ({ [APP_KEY_HEADER]: os }));

export interface GraphqlAnswer<Data = Record<string, unknown>> {
  data?: Data | null;
  errors?: GraphqlError[];
}

/** What an answer says; nothing where it isn't one of a GraphQL service. */
export function parseResult<Data = Record<string, unknown>>({ text }: ServiceAnswer): GraphqlAnswer<Data> {
  try {
    return (JSON.parse(text) as GraphqlAnswer<Data> | null) ?? {};
  } catch {
    return {};
  }
}

/** Success means that every asked field came back: a null or a "no" beside errors is a failure. */
export const hasFailed = ({ data, errors }: GraphqlAnswer): boolean =>
  !data || (Boolean(errors?.length) && Object.values(data).some((field) => field == null || field === false));

/**
 * Why something failed. Only an error in place of what was asked for is a refusal. One beside it, or further down in it,
 * says what the answer lacks: the work itself may have been done.
 */
export function failureOf(answer: GraphqlAnswer): ServiceError {
  const refusal = refusalOf(answer.errors);
  const isOfAnswer = !hasFailed(answer) || answer.errors?.some(({ path }) => path && path.length > 1);
  return isOfAnswer ? new NoAnswerError(refusal.message) : refusal;
}
