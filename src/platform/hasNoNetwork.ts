/** Whether a call failed because the phone has no network. Androids say so; an iPhone's reason is in its own language. */
export const hasNoNetwork = (failure: unknown) => String(failure).includes('UnknownHostException');
