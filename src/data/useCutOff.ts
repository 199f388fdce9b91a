import { useEffect, useEffectEvent } from 'react';

import { isAlreadyShown } from './AlreadyShownError';

const cutOff = new Set<() => void>();

/** Loads on after the employee has signed in again. */
export const loadCutOff = () => [...cutOff].forEach((load) => load());

/** What the end of a session has kept from loading is loaded once its employee is back: no dialog speaks of it any more. */
export function useCutOff(error: unknown, load: () => void) {
  const isCutOff = isAlreadyShown(error) && error.status === 401;
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!isCutOff) return;
    const listener = () => loadNow();
    cutOff.add(listener);
    return () => void cutOff.delete(listener);
  }, [isCutOff]);
}
