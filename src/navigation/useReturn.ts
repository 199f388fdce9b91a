import { useContext, useEffect, useEffectEvent } from 'react';

import { onReturn } from '@/platform/onReturn';

import { holdsUnsaved } from './useConfirmLeave';
import { RouteContext } from './useRoute';

const LONG_AWAY = 5 * 60_000;

const useRouteKey = () => useContext(RouteContext)?.route.key ?? '';

/** What is chosen on which screen. */
let choices: readonly { routeKey: string }[] = [];

/** Says that something on the screen is chosen as it stands there, such as the counts to approve. */
export function useChosen(isChosen: boolean) {
  const routeKey = useRouteKey();
  useEffect(() => {
    if (!isChosen) return;
    const choice = { routeKey };
    choices = [...choices, choice];
    return () => {
      choices = choices.filter((other) => other !== choice);
    };
  }, [isChosen, routeKey]);
}

/** Tells whether something is chosen on this screen. */
export function useHasChosen() {
  const routeKey = useRouteKey();
  return () => choices.some((choice) => choice.routeKey === routeKey);
}

/**
 * Loads a screen again when the phone comes out of a pocket after a while: others have gone on working. Where something
 * typed or chosen waits to be sent, the screen stays as the employee left it, and the sending finds out what has changed.
 */
export function useReturn(load: () => void) {
  const routeKey = useRouteKey();
  const hasChosen = useHasChosen();
  const loadAgain = useEffectEvent(() => {
    if (!holdsUnsaved(routeKey) && !hasChosen()) load();
  });
  useEffect(() => onReturn(LONG_AWAY, () => loadAgain()), []);
}
