import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { useKeyboardHeight } from './useKeyboardHeight';

jest.mock('./os', () => ({ os: 'ios' }));

const keyboard = (event: string, height: number) =>
  act(() => DeviceEventEmitter.emit(`keyboard${event}`, { duration: 0, endCoordinates: { height } }));

test('what opens while the keyboard is up makes room for it at once, and none while it goes', () => {
  const screen = renderHook(useKeyboardHeight);
  expect(screen.result.current).toBe(0);
  keyboard('WillShow', 280);
  keyboard('DidShow', 280);
  const sheet = renderHook(useKeyboardHeight);
  expect([screen.result.current, sheet.result.current]).toEqual([280, 280]);

  keyboard('WillHide', 0);
  const next = renderHook(useKeyboardHeight);
  expect([screen.result.current, sheet.result.current, next.result.current]).toEqual([0, 0, 0]);
});
