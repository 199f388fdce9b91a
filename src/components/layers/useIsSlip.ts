import { use, useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { lastTap, noteTap } from '@/platform/lastTap';

import { CoverContext } from './Coverable';

/** How long it takes, in milliseconds, to see what has come to lie under one's finger. */
const GLANCE = 250;
/** No phone hears of a tap later than this. */
const LATEST = 2000;
/** How far from each other, in points, two taps on one spot may be. */
const SPOT = 20;

/**
 * Tells a tap that wasn't meant for what it hits. Something lies over that; or the finger taps where it did last, and
 * nobody can have seen yet what has come to lie there since.
 */
export function useIsSlip(isRemoval = false) {
  const isCovered = use(CoverContext);
  const id = useId();
  return (event?: GestureResponderEvent) => {
    if (isCovered()) return true;
    const { pageX: x, pageY: y, timestamp } = event?.nativeEvent ?? {};
    // A key and a screen reader have no place.
    if (!x || !y) return false;

    const now = performance.now();
    // A busy phone hears late of a tap. Browsers write this differently; an iPhone counts no time that it has slept.
    const told = timestamp ?? event?.timeStamp ?? now;
    const at = Math.abs(now - told) < LATEST ? told : now;
    const last = lastTap();
    const isSecond = at - last.at < GLANCE;
    const isSameSpot = last.place ? Math.hypot(x - last.place.x, y - last.place.y) < SPOT : isSecond;
    // A double tap means what its first half has pressed, and nothing else.
    const isOther = isSecond && last.on !== id;
    // What the last tap has uncovered by itself, such as the page below, may go on with the next one.
    const since = isSecond ? last.at : Math.max(last.at + GLANCE, now - GLANCE);
    if (isSameSpot && (isOther || isCovered(since))) return true;
    // The next line comes to lie where one was removed, and may do so with the same button.
    noteTap({ at, place: { x, y }, on: isRemoval ? undefined : id });
    return false;
  };
}
