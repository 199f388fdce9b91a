import type { PushListener } from './push.types';

/** The browser gets no pushes. */
export const listenToPushes = (_listener: PushListener) => () => {};
export const clearPushes = () => {};
