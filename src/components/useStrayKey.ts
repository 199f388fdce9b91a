import type { GestureResponderEvent } from 'react-native';

import { isScreenReaderOn } from '@/platform/screenReader';

import { useHandset } from './useHandset';

/**
 * Tells a scanner's key from a finger. A handset ends each code with the Enter key, which presses what was touched last
 * where no field waits for the code. A screen reader's presses have no place either, and are meant.
 */
export function useStrayKey() {
  const isHandset = useHandset();
  return (event?: GestureResponderEvent) =>
    event?.nativeEvent !== undefined && !event.nativeEvent.pageX && !isScreenReaderOn() && isHandset();
}
