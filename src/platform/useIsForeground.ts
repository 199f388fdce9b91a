import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Calls back whenever the app comes to the front or leaves it. */
export function onAppState(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** An app that has just started may not know its state yet, but is seen all the same. */
export const isSeen = () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

/** Whether the app is the one that the user sees and touches. */
export const useIsForeground = () => useSyncExternalStore(onAppState, isSeen);
