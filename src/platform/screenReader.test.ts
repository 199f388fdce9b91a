import { AccessibilityInfo, type HostInstance } from 'react-native';

import { moveFocus } from './screenReader';

test('a screen reader goes on from what was pressed, unless that has gone meanwhile', () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  moveFocus({ isConnected: false } as HostInstance);
  jest.runAllTimers();
  expect(focus).not.toHaveBeenCalled();
  const there = { isConnected: true } as HostInstance;
  moveFocus(there);
  jest.runAllTimers();
  expect(focus).toHaveBeenCalledWith(there, 'focus');
});
