import { BackHandler } from 'react-native';

import {
  addBackListener,
  hasBackListeners,
  pressBack,
  type BackLevel,
  type BackListener,
} from './backListeners';

let subscription: { remove: () => void } | undefined;

/** Listens to the phone's back button. A listener that returns true has consumed the press. */
export function onHardwareBack(listener: BackListener, level: BackLevel = 'screen'): () => void {
  subscription ??= BackHandler.addEventListener('hardwareBackPress', pressBack);
  const remove = addBackListener(listener, level);
  return () => {
    remove();
    if (hasBackListeners()) return;
    subscription?.remove();
    subscription = undefined;
  };
}

export const leaveApp = () => BackHandler.exitApp();
