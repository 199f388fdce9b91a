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
        onMoveShouldSetPanResponderCapture: (_, { x0, dx, dy }) =>
          x0 < EDGE && dx > FAR_ENOUGH && dx > 2 * Math.abs(dy),
        onPanResponderGrant: onSwipe,
      }).panHandlers,
    [onSwipe],
  );
