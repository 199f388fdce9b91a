import { API_CASH_COLLECTION, API_POG_URL, ROOT_LINK, VariableConstants } from '@/config/settings';
import { os } from '@/platform/os';
import { storage } from '@/platform/storage';

export const APP_KEY_HEADER = 'talvenoria-user-service-employee-app-api-key';

export interface GraphqlCall {
  query: string;
  variables?: object;
}

function post(address: string, { query, variables }: GraphqlCall, headers: (token: string) => object) {
  const token = storage.get('token') ?? '';
  return fetch(address, {
    method: 'POST',
    headers: {
      accept: 'application/json',
      'content-type': 'application/json',
      Authorization: `Bearer ${token}`,
      ...headers(token),
    },
    body: JSON.stringify({ query, variables }),
  });
}

const tokenHeader = (token: string) => ({ [VariableConstants.authTokenHeader]: token });

/** Posts a document as it is and hands back the unread answer: no record store, no cache, no dialogs. */
export const get = (call: GraphqlCall) =>
  post(`${ROOT_LINK.API_URL}/graphql`, call, (token) => ({ ...tokenHeader(token), [APP_KEY_HEADER]: os }));

export const getCash = (call: GraphqlCall) => post(API_CASH_COLLECTION, call, tokenHeader);

export const getPOG = (call: GraphqlCall) =>
  post(`${API_POG_URL}/graphql`, call, () => ({ [APP_KEY_HEADER]: os }));

export interface GraphqlError {
  message: string;
  validation?: Record<string, string[]>;
}

export interface GraphqlAnswer<Data = Record<string, unknown>> {
  data?: Data | null;
  errors?: GraphqlError[];
}

export const parseResult = <Data = Record<string, unknown>>(answer: Response) =>
  answer.json() as Promise<GraphqlAnswer<Data>>;

/** Success means that every asked field came back: a null or a "no" beside errors is a failure. */
export const hasFailed = ({ data, errors }: GraphqlAnswer): boolean =>
  !data || (Boolean(errors?.length) && Object.values(data).some((field) => field == null || field === false));
