import { useMemo } from 'react';
import { PanResponder } from 'react-native';

const EDGE = 32;
const FAR_ENOUGH = 12;

/**
 * Handlers for a view that is swiped from its left edge; none while there is nothing to do then. Taps and all other
 * moves go to what lies there.
 */
export const useEdgeSwipe = (onSwipe: (() => void) | null) =>
  useMemo(
    () =>
      onSwipe &&
      PanResponder.create({
        // Where it began is known by `x0` only later, once the swipe is taken.
        onMoveShouldSetPanResponderCapture: (_, { moveX, dx, dy }) =>
          moveX - dx < EDGE && dx > FAR_ENOUGH && dx > 2 * Math.abs(dy),
        onPanResponderGrant: onSwipe,
      }).panHandlers,
    [onSwipe],
  );
