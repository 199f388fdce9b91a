import { createContext, use, useEffect, useEffectEvent, type Dispatch, type SetStateAction } from 'react';

import type { BackLevel } from '@/platform/backListeners';
import { onHardwareBack } from '@/platform/hardwareBack';

import { RouteContext } from './useRoute';

/** Counts what lies over a screen. An iPhone, which has no back button, must not swipe the screen away below it. */
export const CoversContext = createContext<Dispatch<SetStateAction<number>> | null>(null);

/** The key of its screen for each thing that has taken the way back. */
const takers = new Set<{ routeKey?: string }>();

/** Whether something lies over a screen, or would be lost with it. */
export const isInUse = (routeKey: string) => [...takers].some((taker) => taker.routeKey === routeKey);

/**
 * Takes the phone's way back for something that lies over its screen, as long as no route lies above. Without
 * `onBack`, the phone's way is free.
 */
export function useBackPress(onBack: (() => void) | undefined, level?: BackLevel) {
  const { isOnTop = true, route } = use(RouteContext) ?? {};
  const routeKey = route?.key;
  const setCovers = use(CoversContext);
  const press = useEffectEvent(() => {
    if (isOnTop) onBack?.();
    return isOnTop;
  });
  const isTaken = Boolean(onBack);

  // Under another route it keeps its place in the line: the newest of a screen's sheets is still the first to close.
  useEffect(() => (isTaken ? onHardwareBack(() => press(), level) : undefined), [isTaken, level]);

  useEffect(() => {
    if (!isTaken) return;
    setCovers?.((count) => count + 1);
    const taker = { routeKey };
    takers.add(taker);
    return () => {
      setCovers?.((count) => count - 1);
      takers.delete(taker);
    };
  }, [isTaken, setCovers, routeKey]);
}
