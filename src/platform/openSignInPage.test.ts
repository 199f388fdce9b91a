import { Linking } from 'react-native';

import { leaveAndReturn } from '../../jest/phone';
import { openSignInPage } from './openSignInPage';

/** The page that is open. Android brings it back where another one is asked for. */
let mockPage: string | undefined;
const mockBringBack = jest.fn(() => mockPage !== undefined);
const mockClose = () => (mockPage = undefined);
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ bringBack: () => mockBringBack(), close: () => mockClose() }),
}));
jest.mock('expo-web-browser', () => ({
  openBrowserAsync: async (address: string) => (mockPage ??= address),
}));

/** Another app, or the page itself, leads to the app. */
const lead = (url: string) =>
  jest.mocked(Linking.addEventListener).mock.calls.forEach(([, listener]) => listener({ url }));

test('the page waits for who returns by the icon, after a look at a code in another app', async () => {
  const end = openSignInPage('https://directory/authorize', 'talvenoria://signed-in');
  await leaveAndReturn();
  expect(mockBringBack).toHaveBeenCalledTimes(1);
  lead('talvenoria://elsewhere');
  lead('talvenoria://signed-in?code=7');
  expect(await end).toBe('talvenoria://signed-in?code=7');
});

test('a page that the employee closes leads nowhere', async () => {
  const end = openSignInPage('https://directory/authorize', 'talvenoria://signed-in');
  await leaveAndReturn(mockClose);
  expect(await end).toBeUndefined();
});

test('a page that was left open is not shown in place of the new one', async () => {
  mockPage = 'https://directory/signed-out';
  const end = openSignInPage('https://directory/authorize', 'talvenoria://signed-in');
  expect(mockPage).toBe('https://directory/authorize');
  await leaveAndReturn(mockClose);
  await end;
});
