import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { useKeyboardHeight } from './useKeyboardHeight';

const keyboard = (event: 'Show' | 'Hide', height: number) =>
  act(() => DeviceEventEmitter.emit(`keyboardDid${event}`, { duration: 0, endCoordinates: { height } }));

test('a sheet that opens while the keyboard is up makes room for it at once', () => {
  const screen = renderHook(useKeyboardHeight);
  expect(screen.result.current).toBe(0);
  keyboard('Show', 280);
  const sheet = renderHook(useKeyboardHeight);
  expect([screen.result.current, sheet.result.current]).toEqual([280, 280]);

  keyboard('Hide', 0);
  expect([screen.result.current, sheet.result.current]).toEqual([0, 0]);
});
