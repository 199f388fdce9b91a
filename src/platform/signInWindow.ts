/** On a phone the app itself is never the window in which somebody signs in. */
export const isSignInWindow = () => false;
