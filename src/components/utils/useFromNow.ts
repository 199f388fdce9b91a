import type { ConfigType } from 'dayjs';
import { useSyncExternalStore } from 'react';

import { onAppState } from '@/platform/useIsForeground';

import { myFromNow } from './myFromNow';

const MINUTE = 60_000;

const thisMinute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

function onNewMinute(onChange: () => void) {
  const timer = setInterval(onChange, MINUTE);
  const stop = onAppState(onChange);
  return () => {
    clearInterval(timer);
    stop();
  };
}

/** Says how long ago something was, for as long as it is on the screen: React's compiler would keep the first answer. */
export function useFromNow() {
  const now = useSyncExternalStore(onNewMinute, thisMinute);
  return (time: ConfigType) => myFromNow(time, now);
}
