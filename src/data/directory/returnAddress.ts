import { makeRedirectUri } from 'expo-auth-session';

import { OutLookConstants } from '@/config/settings';
import { os } from '@/platform/os';

/** Where the directory sends the employee back to the app. */
export const returnAddress = () =>
  OutLookConstants.redirectUrl[os] || makeRedirectUri({ scheme: 'talvenoria', path: 'signed-in' });
