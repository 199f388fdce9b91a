import { os } from '@/platform/os';
import type { RestAnswer, RestRequest } from '@/store/RestAnswer';

import { askWithToken } from '../askWithToken';
import { callService, type ServiceAnswer } from '../callService';
import { APP_KEY_HEADER } from '../graphql/graphqlFetch';
import type { NoAnswerError } from '../NoAnswerError';
import { reportFault } from '../reportFault';
import { withoutGaps } from '../withoutGaps';
import { withParameters } from './withParameters';

export interface RestCall {
  query: string;
  variables?: object | FormData;
  /** What the error log calls the path where that names a person. */
  loggedAs?: string;
}

interface ClientSettings {
  headers?: Record<string, string>;
  /** Ends a call earlier than the app's own limit. */
  timeout?: number;
  /** Sees every answer before its caller does. */
  monitor?: (answer: RestAnswer) => void;
  /** What `post` sends in place of the employee's token. */
  postCredential?: Record<string, string>;
}

interface Sending {
  inAddress?: boolean;
  inBody?: boolean;
  /** In place of the employee's token. */
  credential?: Record<string, string>;
}

export const addressOf = (base: string, path: string) =>
  `${base.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;

function readBody({ text }: ServiceAnswer): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** The app's door to one service. Its operations never reject: no answer is an answer without status. */
export function createRestClient(baseAddress: string, settings: ClientSettings = {}) {
  const defaultHeaders = { Accept: 'application/json', [APP_KEY_HEADER]: os, ...settings.headers };

  async function send(
    method: RestRequest['method'],
    { query, variables, loggedAs = query }: RestCall,
    { inAddress = false, inBody = false, credential }: Sending = {},
  ): Promise<RestAnswer> {
    const request: RestRequest = { method, baseAddress, path: loggedAs };
    const address = addressOf(baseAddress, query);
    const isForm = variables instanceof FormData;
    const isPage = variables && ('page' in variables || 'next' in variables);
    const ask = (token: string) =>
      callService(
        inAddress ? withParameters(address, variables) : address,
        {
          method,
          headers: {
            ...defaultHeaders,
            // A form brings its own content type, with the boundary that only the HTTP layer knows.
            ...(isForm ? {} : { 'content-type': 'application/json' }),
            ...(credential ?? { Authorization: `Bearer ${token}` }),
          },
          body: inBody && variables ? (isForm ? variables : JSON.stringify(variables)) : undefined,
        },
        settings.timeout,
      );
    const result: RestAnswer = await askWithToken(ask).then(
      (answer) => ({ status: answer.status, data: withoutGaps(readBody(answer), isPage), request }),
      (failure: NoAnswerError) => {
        reportFault(failure);
        return { isUnsent: failure.isUnsent, request };
      },
    );
    settings.monitor?.(result);
    return result;
  }

  return {
    get: (call: RestCall) => send('GET', call, { inAddress: true }),
    post: (call: RestCall) => send('POST', call, { inBody: true, credential: settings.postCredential }),
    put: (call: RestCall) => send('PUT', call, { inBody: true }),
    patch: (call: RestCall) => send('PATCH', call, { inBody: true }),
    deleteApi: (call: RestCall) => send('DELETE', call, { inAddress: true, inBody: true }),
    postFormData: (call: RestCall & { variables: FormData }) => send('POST', call, { inBody: true }),
  };
}
