import type { GestureResponderEvent } from 'react-native';

/** How soon, in milliseconds, and how near, in points, a second tap follows on the first. */
const DOUBLE_TAP = { time: 400, distance: 20 };

let last = { x: 0, y: 0, at: 0, firstAt: 0 };

/** When a quick row of taps on one spot has begun, if this tap belongs to one. */
export function firstTapAt({ nativeEvent }: GestureResponderEvent): number | undefined {
  const { pageX: x, pageY: y } = nativeEvent;
  const at = Date.now();
  const isNext = at - last.at < DOUBLE_TAP.time && Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP.distance;
  last = { x, y, at, firstAt: isNext ? last.firstAt : at };
  // A key has no place.
  return isNext && (x || y) ? last.firstAt : undefined;
}
