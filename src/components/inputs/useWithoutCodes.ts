import { useRef } from 'react';

import { vibrate } from '@/platform/vibrate';

import { useHandset } from '../useHandset';

const SHORTEST_CODE = 6;
/** In milliseconds: a scanner handset types its next character sooner, and no finger does so six times. */
const PAUSE = 60;
/** In milliseconds: so long a busy phone may hear nothing in the middle of a code. Nobody types and scans within it. */
const REST = 300;

/** A key that is held types as fast, but one character alone. */
const isCode = (typed: string) => typed.length >= SHORTEST_CODE && new Set(typed).size > 1;

/**
 * Gives what is called at each key, and says whether the last one was so long ago. By a clock, a phone that hears of all
 * keys but the first late, and at once, would find a pause between them; its timers wait behind them.
 */
function useSilence(milliseconds: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return () => {
    const wasSilent = timer.current === undefined;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => (timer.current = undefined), milliseconds);
    return wasSilent;
  };
}

/**
 * Keeps codes out of a field that holds something else. A scanner handset types what it reads into whatever has the
 * focus: a product that is scanned before the last one was saved would become its quantity. What was there stays.
 * What this gives makes of each change, and of what was typed for it, the value that the field holds then.
 */
export function useWithoutCodes<Value>(value: Value) {
  const isHandset = useHandset();
  const isAfterRest = useSilence(REST);
  const isAfterPause = useSilence(PAUSE);
  /** What came in one go, which may be faster than anything is drawn, and what the field held before. */
  const going = useRef({ before: value, typed: '', isRefused: false });

  return (next: Value, typed: string) => {
    if (!isHandset()) return next;
    if (isAfterRest()) going.current = { before: value, typed: '', isRefused: false };
    const { current } = going;
    if (isAfterPause()) current.typed = '';
    // Where nothing was drawn since, the phone tells of all of it again.
    current.typed = typed.length > current.typed.length ? typed : current.typed + typed.slice(-1);
    if (!current.isRefused && isCode(current.typed)) {
      current.isRefused = true;
      vibrate();
    }
    return current.isRefused ? current.before : next;
  };
}
