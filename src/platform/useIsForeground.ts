import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** An app that has just started may not know its state yet, but is seen all the same. */
const isSeen = () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

/** Whether the app is the one that the user sees and touches. */
export const useIsForeground = () => useSyncExternalStore(subscribe, isSeen);
