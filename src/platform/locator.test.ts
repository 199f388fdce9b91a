import * as Location from 'expo-location';

import type { LocationFailure } from './LocationFailure';
import { leaveAndReturn } from '../../jest/phone';
import { locate } from './locator';

jest.unmock('./locator');
jest.mock('expo-location');
const phone = jest.mocked(Location);

const answer = (details: object) => details as Location.LocationPermissionResponse;
const allow = (accuracy: 'fine' | 'coarse' | 'none') =>
  phone.requestForegroundPermissionsAsync.mockResolvedValue(
    answer({ granted: accuracy !== 'none', android: { accuracy } }),
  );

const here = { coords: { latitude: 10.77, longitude: 106.69 } } as Location.LocationObject;

beforeEach(() => {
  Object.values(phone).forEach((part) => jest.isMockFunction(part) && part.mockReset());
  phone.getForegroundPermissionsAsync.mockResolvedValue(answer({ granted: false }));
});

const codeOf = (search: Promise<unknown>) => search.catch((error: LocationFailure) => error.code);

test.each(['coarse', 'none'] as const)('a permission of "%s" finds no store', async (accuracy) => {
  allow(accuracy);
  expect(await codeOf(locate())).toBe('denied');
});

test('nor does an iPhone’s approximate position', async () => {
  phone.requestForegroundPermissionsAsync.mockResolvedValue(
    answer({ granted: true, ios: { accuracy: 'reduced' } }),
  );
  expect(await codeOf(locate())).toBe('denied');
});

test.each([
  ['ERR_CURRENT_LOCATION_IS_UNAVAILABLE', 2],
  ['ERR_LOCATION_REQUEST_REJECTED', 4],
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

test('the phone is not asked again for what it has granted', async () => {
  phone.getForegroundPermissionsAsync.mockResolvedValue(
    answer({ granted: true, android: { accuracy: 'fine' } }),
  );
  phone.getCurrentPositionAsync.mockResolvedValue(here);
  expect(await locate()).toBe(here);
  expect(phone.requestForegroundPermissionsAsync).not.toHaveBeenCalled();
});

test('a question that an iPhone has put away when it was locked holds up no later search', async () => {
  jest.useFakeTimers();
  phone.requestForegroundPermissionsAsync.mockReturnValueOnce(new Promise(() => {}));
  const search = codeOf(locate());
  await jest.advanceTimersByTimeAsync(0);
  await leaveAndReturn();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await search).toBe('denied');

  allow('fine');
  phone.getCurrentPositionAsync.mockResolvedValue(here);
  expect(await locate()).toBe(here);
});

test('the search begins once the employee has turned the position on, however long they take', async () => {
  jest.useFakeTimers();
  allow('fine');
  phone.enableNetworkProviderAsync.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 60_000)));
  phone.getCurrentPositionAsync.mockResolvedValue(here);
  const searches = Promise.all([locate(), locate()]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await searches).toEqual([here, here]);
  expect(phone.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['on', true],
  ['off', false],
])('who declines to turn on more is found by the satellites, as long as those are %s', async (_, hasGps) => {
  allow('fine');
  const declined = Object.assign(new Error(), { code: 'ERR_LOCATION_SETTINGS_UNSATISFIED' });
  phone.enableNetworkProviderAsync.mockRejectedValue(declined);
  phone.hasServicesEnabledAsync.mockResolvedValue(hasGps);
  phone.getCurrentPositionAsync.mockResolvedValue(here);
  expect(await codeOf(locate())).toBe(hasGps ? here : 5);
});
