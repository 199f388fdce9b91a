import type { PageCredentials } from './WebPage.types';

function webAddress(text: string): URL | null {
  try {
    const address = new URL(text);
    return /^https?:$/.test(address.protocol) ? address : null;
  } catch {
    return null;
  }
}

/** Whether an address has the scheme, the host and the port of one that may know the user. */
export function mayKnowUser(text: string, { allowed }: PageCredentials): boolean {
  const address = webAddress(text);
  return address !== null && allowed.some((other) => webAddress(other)?.origin === address.origin);
}

/** The request for a page. It carries the credentials only where they may go. */
export function pageRequest(uri: string, credentials?: PageCredentials) {
  if (!credentials || !mayKnowUser(uri, credentials)) return { uri };
  const cookie = Object.entries(credentials.cookies ?? {})
    .map(([name, value]) => `${name}=${value}`)
    .join('; ');
  return {
    // As it was read when it was compared, so that nobody reads another host into it.
    uri: new URL(uri).href,
    headers: { ...credentials.headers, ...(cookie && { Cookie: cookie }) },
  };
}
