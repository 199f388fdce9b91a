import { forgetWebCookies } from '@/platform/forgetWebCookies';
import { forgetPictures } from '@/platform/pictureFiles';
import { storage } from '@/platform/storage';

import { endSession } from './authFailure';
import { forgetGraphData } from './graphql/graphEnvironment';
import { lostTries } from './once/lostTries';

/** Takes from the phone what belonged to the session. The employee's record stays for the error log. */
export function forgetUser() {
  endSession();
  storage.remove(
    'token',
    'ecomerce_access_token',
    'ecomerce_refresh_token',
    'ecomerce_token_id',
    'oldKeySearch',
    'lostWork',
  );
  lostTries.endRun();
  forgetGraphData();
  forgetWebCookies();
  void forgetPictures();
  const user = storage.get('user');
  if (user) keepWithoutSecrets(user);
}

function keepWithoutSecrets(user: string) {
  try {
    const { employee_id, name } = JSON.parse(user) as { employee_id?: string; name?: string };
    storage.set({ user: JSON.stringify({ employee_id, name }) });
  } catch {
    storage.remove('user');
  }
}
