import { renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';

import { useEdgeSwipe } from './useEdgeSwipe';

let time = 0;

/** What the handlers are told of a finger that has come from one place to another. */
function moved([fromX, fromY]: readonly number[], [x, y]: readonly number[]) {
  time += 16;
  const touch = {
    touchActive: true,
    previousPageX: fromX,
    previousPageY: fromY,
    currentPageX: x,
    currentPageY: y,
    currentTimeStamp: time,
  };
  return {
    nativeEvent: { touches: [touch] },
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [touch],
    },
  } as unknown as GestureResponderEvent;
}

test.each([
  ['from the edge', [10, 300], [50, 310], true],
  ['from elsewhere', [200, 300], [240, 310], false],
  ['down along the edge', [10, 300], [30, 400], false],
])('a swipe %s is told from others', (_, start, end, isTaken) => {
  const { result } = renderHook(() => useEdgeSwipe(() => {}));
  const { onStartShouldSetResponderCapture, onMoveShouldSetResponderCapture } = result.current!;
  onStartShouldSetResponderCapture!(moved(start, start));
  expect(onMoveShouldSetResponderCapture!(moved(start, end))).toBe(isTaken);
});
