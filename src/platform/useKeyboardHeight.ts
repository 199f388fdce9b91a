import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

import { useInsets } from './useInsets';
import { os } from './os';

/** iPhones tell before the keyboard moves, so that the screen moves along; Androids afterwards. */
const moment = os === 'ios' ? 'Will' : 'Did';

/** Kept for all: a screen may open after an iPhone has told that the keyboard goes, and before it has gone. */
let covered = 0;
const listeners = new Set<() => void>();

function cover(height: number) {
  covered = height;
  listeners.forEach((listener) => listener());
}
Keyboard.addListener(`keyboard${moment}Show`, (event) => {
  Keyboard.scheduleLayoutAnimation(event);
  cover(event.endCoordinates.height);
});
Keyboard.addListener(`keyboard${moment}Hide`, () => cover(0));

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** How far the keyboard stands above the system's own controls at the foot of the window. */
export function useKeyboardHeight(): number {
  const { bottom } = useInsets();
  const height = useSyncExternalStore(subscribe, () => covered);
  // Only an iPhone's keyboard counts those controls as its own.
  return os === 'ios' ? Math.max(0, height - bottom) : height;
}
