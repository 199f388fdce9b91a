import { useRef } from 'react';

import { vibrate } from '@/platform/vibrate';

import { useHandset } from '../useHandset';

const SHORTEST_CODE = 6;
/** In milliseconds a digit: a scanner handset types faster, and no finger does. */
const QUICKEST_FINGER = 40;

const lengthOf = (value: unknown) => String(value ?? '').length;

/**
 * Keeps codes out of a field that holds a number. A scanner handset types what it reads into whatever has the focus: a
 * product that is scanned before the last one was saved would become its quantity. The number that was there stays.
 * What is too long is refused here, too: a phone's own limit would leave the beginning of a code, which looks like less.
 */
export function useWithoutCodes<Value>(
  value: Value,
  onChange: ((value: Value) => void) | undefined,
  maxLength = Infinity,
) {
  const isHandset = useHandset();
  /** What came in one go, which may be faster than anything is drawn. */
  const going = useRef({ before: value, since: 0, count: 0, length: 0 });

  function isCode(next: Value) {
    const now = Date.now();
    if (now - going.current.since > (going.current.count + 1) * QUICKEST_FINGER)
      going.current = { before: value, since: now, count: 0, length: lengthOf(value) };
    const { count, length } = going.current;
    going.current.length = lengthOf(next);
    going.current.count += Math.max(lengthOf(next) - length, 1);
    if (going.current.count < SHORTEST_CODE) return false;
    if (count < SHORTEST_CODE) vibrate();
    return true;
  }

  return (next: Value) => {
    if (isHandset() && isCode(next)) onChange?.(going.current.before);
    else if (lengthOf(next) <= Math.max(maxLength, lengthOf(value))) onChange?.(next);
  };
}
