/** A phone's directory returns to the app itself. */
export const unlessSignInWindow = (start: () => void) => start();
