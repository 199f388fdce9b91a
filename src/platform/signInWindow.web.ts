/**
 * In the browser the directory returns to a window of its own, which hands its address to the app's window; in any
 * other the app starts.
 */
export async function unlessSignInWindow(start: () => void) {
  if (!opener) return start();
  const { maybeCompleteAuthSession } = await import('expo-web-browser');
  if (maybeCompleteAuthSession().type !== 'success') start();
}
