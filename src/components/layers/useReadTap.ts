import { use, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isEchoOfAlert } from '@/platform/systemAlert';

import { CoverContext } from './Coverable';
import { firstTapAt } from './firstTapAt';

/** Tells what a touch may be besides a simple tap. */
export function useReadTap() {
  const isCovered = use(CoverContext);
  const [appearedAt] = useState(() => Date.now());
  return (event?: GestureResponderEvent) => {
    const { pageX, pageY } = event?.nativeEvent ?? {};
    const firstTap = event?.nativeEvent && firstTapAt(event);
    return {
      /** It follows so soon on another that both are one double tap. */
      isSecond: firstTap !== undefined,
      /**
       * It wasn't meant for what it hits: at the first of two taps that wasn't there yet, or something lay over it. A
       * keyboard's keys, which have no place, may still be on a button that is covered.
       */
      isEcho:
        isCovered(firstTap) ||
        (firstTap !== undefined && firstTap <= appearedAt) ||
        Boolean((pageX || pageY) && isEchoOfAlert(firstTap)),
    };
  };
}
