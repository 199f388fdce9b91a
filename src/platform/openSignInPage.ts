import { openAuthSessionAsync } from 'expo-web-browser';

/**
 * Shows the page at which the employee signs in, and gives the address by which it has led back to the app: none when
 * they have closed it.
 */
export async function openSignInPage(address: string, wayBack: string): Promise<string | undefined> {
  const result = await openAuthSessionAsync(address, wayBack);
  return result.type === 'success' ? result.url : undefined;
}
