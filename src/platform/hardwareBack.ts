import { BackHandler } from 'react-native';

/** Listens to the phone's back button. A listener that returns true has consumed the press. */
export function onHardwareBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const leaveApp = () => BackHandler.exitApp();
