import { randomUUID } from 'expo-crypto';

import { WEBVIEW_REPORT } from '@/config/settings';
import { identityClient } from '@/data/rest/clients';
import { restResult, saysCode200 } from '@/data/rest/restResult';
import { ServiceError } from '@/data/ServiceError';

/** Gives the address at which the report portal knows the employee, for once. */
export async function PortalAuthorizeApi(): Promise<string> {
  const state = randomUUID();
  const variables = new FormData();
  variables.append('client_id', WEBVIEW_REPORT.CLIENT_ID);
  variables.append('redirect_uri', WEBVIEW_REPORT.REDIRECT_URI);
  variables.append('response_type', 'code');
  variables.append('state', state);

  const call = identityClient.postFormData({ query: '/oauth/portal-authorize', variables });
  const { record } = await restResult<{ redirect_url?: string | null }>(call, saysCode200);
  const address = record?.redirect_url;
  // Another state belongs to somebody else's request.
  const answeredState = /[?&#]state=([^&#]*)/.exec(address ?? '')?.[1] ?? state;
  if (!address || answeredState !== state) throw new ServiceError();
  return address;
}
