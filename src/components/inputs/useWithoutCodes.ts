import { useRef } from 'react';

import { vibrate } from '@/platform/vibrate';

import { useHandset } from '../useHandset';

const SHORTEST_CODE = 6;
/** In milliseconds: a scanner handset types its next character sooner, and no finger does so six times. */
const PAUSE = 60;

/** A key that is held types as fast, but one character alone. */
const isCode = (typed: string) => typed.length >= SHORTEST_CODE && new Set(typed).size > 1;

/**
 * Keeps codes out of a field that holds something else. A scanner handset types what it reads into whatever has the
 * focus: a product that is scanned before the last one was saved would become its quantity. What was there stays.
 * What this gives makes of each change, and of what was typed for it, the value that the field holds then.
 */
export function useWithoutCodes<Value>(value: Value) {
  const isHandset = useHandset();
  /** What came in one go, which may be faster than anything is drawn. */
  const going = useRef({ before: value, typed: '' });
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);

  return (next: Value, typed: string) => {
    if (!isHandset()) return next;
    // By a clock, a busy phone, which hears late of all but the first character, would find a pause between them.
    if (end.current === undefined) going.current = { before: value, typed: '' };
    clearTimeout(end.current);
    end.current = setTimeout(() => (end.current = undefined), PAUSE);
    const { before, typed: earlier } = going.current;
    // Where nothing was drawn since, the phone tells of all of it again.
    const all = typed.length > earlier.length ? typed : earlier + typed.slice(-1);
    going.current.typed = all;
    if (!isCode(all)) return next;
    if (!isCode(earlier)) vibrate();
    return before;
  };
}
