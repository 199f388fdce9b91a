import { useContext, useEffect, useEffectEvent } from 'react';

import { isSeen, onAppState } from '@/platform/useIsForeground';

import { holdsUnsaved } from './useConfirmLeave';
import { RouteContext } from './useRoute';

const LONG_AWAY = 5 * 60_000;

/**
 * Loads a screen again when the phone comes out of a pocket after a while: others have gone on working. Where something
 * typed waits to be sent, the screen stays as the employee left it, and the sending finds out what has changed.
 */
export function useReturn(load: () => void) {
  const routeKey = useContext(RouteContext)?.route.key;
  const onReturn = useEffectEvent(() => {
    if (routeKey === undefined || !holdsUnsaved(routeKey)) load();
  });
  useEffect(() => {
    let leftAt: number | null = null;
    return onAppState(() => {
      if (!isSeen()) {
        leftAt = leftAt ?? Date.now();
        return;
      }
      if (leftAt !== null && Date.now() - leftAt > LONG_AWAY) onReturn();
      leftAt = null;
    });
  }, []);
}
