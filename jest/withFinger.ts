import { fireEvent } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/** A finger that taps at given places, and a clock that stands still between its taps. */
export function withFinger() {
  let now = 0;
  let clock: jest.SpyInstance<number>;
  beforeEach(() => {
    now += 60_000;
    clock = jest.spyOn(performance, 'now').mockImplementation(() => now);
  });
  afterEach(() => clock.mockRestore());
  return {
    wait(milliseconds: number) {
      now += milliseconds;
    },
    tap: (found: ReactTestInstance, [x, y] = [200, 500]) =>
      fireEvent.press(found, { nativeEvent: { pageX: x, pageY: y } }),
  };
}
