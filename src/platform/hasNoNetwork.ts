/**
 * Whether a call has failed before anything left the phone: no such host, or no connection to it. Androids say so, and
 * send nothing a second time (`modules/http-client`); an iPhone's reason is in its own language.
 */
export const hasNoNetwork = (failure: unknown) =>
  /UnknownHostException|failed to connect/i.test(String(failure));
