import { maybeCompleteAuthSession } from 'expo-web-browser';

/** In the browser the directory returns to a window of its own, which hands its address to the app's window. */
export const isSignInWindow = () => Boolean(opener) && maybeCompleteAuthSession().type === 'success';
