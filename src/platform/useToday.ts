import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';

import { onAppState } from './useIsForeground';

/** The phone's date as "YYYY-MM-DD". */
export const today = () => dayjs().format('YYYY-MM-DD');

/** Calls back at each midnight, and when the app comes to the front: a phone that slept has let midnight pass. */
function onNewDay(onChange: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    timer = setTimeout(turn, dayjs().endOf('day').diff(dayjs()) + 1);
  }
  function turn() {
    clearTimeout(timer);
    wait();
    onChange();
  }
  wait();
  const stop = onAppState(turn);
  return () => {
    clearTimeout(timer);
    stop();
  };
}

/**
 * The same for what a screen shows, so that it follows the day. A component must not ask `dayjs()` for it while it
 * is drawn: React's compiler keeps what is computed from nothing for as long as the component stands.
 */
export const useToday = () => useSyncExternalStore(onNewDay, today);

/** "2026". What offers the months of this year has it for its `key`: in January they are others. */
export const useThisYear = () => useToday().slice(0, 4);
