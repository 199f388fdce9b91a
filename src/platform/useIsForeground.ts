import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** Whether the app is the one that the user sees and touches. */
export const useIsForeground = () =>
  useSyncExternalStore(subscribe, () => AppState.currentState === 'active');
