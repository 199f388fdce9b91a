import * as Location from 'expo-location';

import type { LocationFailure } from './LocationFailure';
import { locate } from './locator';

jest.unmock('./locator');
jest.mock('expo-location');
const phone = jest.mocked(Location);

const allow = (accuracy: 'fine' | 'coarse' | 'none') =>
  phone.requestForegroundPermissionsAsync.mockResolvedValue({
    granted: accuracy !== 'none',
    android: { accuracy },
  } as Location.LocationPermissionResponse);

const codeOf = (search: Promise<unknown>) => search.catch((error: LocationFailure) => error.code);

test.each(['coarse', 'none'] as const)('a permission of "%s" finds no store', async (accuracy) => {
  allow(accuracy);
  expect(await codeOf(locate())).toBe('denied');
});

test('nor does an iPhone’s approximate position', async () => {
  phone.requestForegroundPermissionsAsync.mockResolvedValue({
    granted: true,
    ios: { accuracy: 'reduced' },
  } as Location.LocationPermissionResponse);
  expect(await codeOf(locate())).toBe('denied');
});

test.each([
  ['ERR_CURRENT_LOCATION_IS_UNAVAILABLE', 2],
  ['ERR_LOCATION_REQUEST_REJECTED', 4],
  ['ERR_LOCATION_SETTINGS_UNSATISFIED', 5],
])('the phone’s %s is failure %s', async (code, expected) => {
  allow('fine');
  phone.getCurrentPositionAsync.mockRejectedValue(Object.assign(new Error(), { code }));
  expect(await codeOf(locate())).toBe(expected);
});

test('a search without an end is given up after 15 seconds', async () => {
  jest.useFakeTimers();
  allow('fine');
  phone.getCurrentPositionAsync.mockReturnValue(new Promise(() => {}));
  const code = codeOf(locate());
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await code).toBe(3);
});
