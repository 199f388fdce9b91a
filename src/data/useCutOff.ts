import { useEffect, useEffectEvent } from 'react';

import { isAlreadyShown } from './AlreadyShownError';
import { reportFault } from './reportFault';

const cutOff = new Set<() => void>();

/** Loads on after the employee has signed in again. */
export const loadCutOff = () => [...cutOff].forEach((load) => load());

/** Loads again what lay below while its employee had to sign in again. */
export function useSignedInAgain(load: () => void, isAwaited = true) {
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!isAwaited) return;
    const listener = () => loadNow();
    cutOff.add(listener);
    return () => void cutOff.delete(listener);
  }, [isAwaited]);
}

/**
 * For whatever loads. What the end of a session has kept from it is loaded once its employee is back: no dialog speaks of
 * it any more.
 */
export function useCutOff(error: unknown, load: () => void) {
  useEffect(() => reportFault(error), [error]);
  useSignedInAgain(load, isAlreadyShown(error) && error.status === 401);
}
