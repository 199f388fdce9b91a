import type { PushListener } from './push.types';

/** The browser gets no pushes. */
export const listenToPushes = (_appId: string | undefined, _listener: PushListener) => () => {};
export const clearPushes = (_appId: string | undefined) => {};
export const stopPushes = (_appId: string | undefined) => {};
