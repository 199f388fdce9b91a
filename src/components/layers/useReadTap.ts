import { use } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isEchoOfAlert } from '@/platform/systemAlert';

import { CoverContext } from './Coverable';
import { firstTapAt } from './firstTapAt';

/** Tells what a touch may be besides a simple tap. */
export function useReadTap() {
  const isCovered = use(CoverContext);
  return (event?: GestureResponderEvent) => {
    const { pageX, pageY } = event?.nativeEvent ?? {};
    const firstTap = event?.nativeEvent && firstTapAt(event);
    return {
      /** It follows so soon on another that both are one double tap. */
      isSecond: firstTap !== undefined,
      /**
       * It wasn't meant for what it hits: something lies over that, or did so at the first of two taps. A keyboard's
       * keys, which have no place, may still be on a button that is covered.
       */
      isEcho: isCovered(firstTap) || Boolean((pageX || pageY) && isEchoOfAlert(firstTap)),
    };
  };
}
