import { fetchDiscoveryAsync } from 'expo-auth-session';
import { openAuthSessionAsync } from 'expo-web-browser';

import { OutLookConstants } from '@/config/settings';
import { os } from '@/platform/os';

import { withinLimit } from '../callService';
import { returnAddress } from './returnAddress';

const { issuer, clientId, logoutUrlIos } = OutLookConstants;

/** Signs out of the company directory, which takes a look at its page. */
export async function endDirectorySession() {
  const { endSessionEndpoint } = await withinLimit(fetchDiscoveryAsync(issuer));
  const parameters = new URLSearchParams({
    id_token_hint: clientId,
    post_logout_redirect_uri: (os === 'ios' && logoutUrlIos) || returnAddress(),
  });
  if (endSessionEndpoint) await openAuthSessionAsync(`${endSessionEndpoint}?${parameters}`, returnAddress());
}
