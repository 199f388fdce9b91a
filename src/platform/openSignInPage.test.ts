import { Linking } from 'react-native';

import { leaveAndReturn } from '../../jest/phone';
import { openSignInPage } from './openSignInPage';

let mockIsOpen = false;
const mockBringBack = jest.fn(() => mockIsOpen);
jest.mock('expo', () => ({ requireOptionalNativeModule: () => ({ bringBack: () => mockBringBack() }) }));
jest.mock('expo-web-browser', () => ({ openBrowserAsync: async () => (mockIsOpen = true) }));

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
  await leaveAndReturn(() => (mockIsOpen = false));
  expect(await end).toBeUndefined();
});
