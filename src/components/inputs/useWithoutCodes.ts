import { useRef } from 'react';

import { vibrate } from '@/platform/vibrate';

import { useHandset } from '../useHandset';

const SHORTEST_CODE = 6;
/** In milliseconds a character: a scanner handset types faster, and no finger does. */
const QUICKEST_FINGER = 40;

/**
 * Keeps codes out of a field that holds something else. A scanner handset types what it reads into whatever has the
 * focus: a product that is scanned before the last one was saved would become its quantity. What was there stays.
 * What this gives makes of each change, and of what was typed for it, the value that the field holds then.
 */
export function useWithoutCodes<Value>(value: Value) {
  const isHandset = useHandset();
  /** What came in one go, which may be faster than anything is drawn. */
  const going = useRef({ before: value, since: 0, count: 0 });

  return (next: Value, typed: string) => {
    if (!isHandset()) return next;
    const now = Date.now();
    if (now - going.current.since > (going.current.count + 1) * QUICKEST_FINGER)
      going.current = { before: value, since: now, count: 0 };
    const { before, count } = going.current;
    // A key that is held deletes as fast.
    if (typed) going.current.count = Math.max(count + 1, typed.length);
    if (going.current.count < SHORTEST_CODE) return next;
    if (count < SHORTEST_CODE) vibrate();
    return before;
  };
}
