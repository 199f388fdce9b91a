import { use } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { ReactReduxContext } from 'react-redux';

import { isScreenReaderOn } from '@/platform/screenReader';
import type { RootState } from '@/store/rootReducer';

/**
 * Tells a scanner's key from a finger. A handset ends each code with the Enter key, which presses what was touched last
 * where no field waits for the code. A screen reader's presses have no place either, and are meant.
 */
export function useStrayKey() {
  const store = use(ReactReduxContext)?.store;
  return (event?: GestureResponderEvent) =>
    event?.nativeEvent !== undefined &&
    !event.nativeEvent.pageX &&
    !isScreenReaderOn() &&
    Boolean((store?.getState() as RootState | undefined)?.app.isDeviceScaner);
}
