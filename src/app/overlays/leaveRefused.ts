import type { Store } from 'redux';

import { isInUse } from '@/navigation/useBackPress';
import { storage } from '@/platform/storage';
import { actions } from '@/store/actions';
import type { AppAction } from '@/store/hooks';
import { screensOf } from '@/store/nav/router';
import type { RootState } from '@/store/rootReducer';

/**
 * Leads on from an ended session (401) or a missing permission (403): to sign-in, or home. Where somebody is at work in a
 * screen, it stays as it is: they sign in above it, or are back in it.
 */
export function leaveRefused(
  status: 401 | 403,
  { getState, dispatch }: Pick<Store<RootState, AppAction>, 'getState' | 'dispatch'>,
) {
  const screens = screensOf(getState().nav);
  const atWork = screens.findLastIndex(({ key }, index) => index > 0 && isInUse(key));
  if (atWork < 0) {
    dispatch(status === 401 ? actions.removeUser() : actions.navHomeWhenNotHavePermission());
    return;
  }
  dispatch(actions.appSetProps({ key: 'state' }));
  if (status === 401) {
    storage.remove('token');
    dispatch(actions.navChangeScreen({ screenName: 'Login' }));
    return;
  }
  const refused = screens[atWork + 1];
  if (refused) dispatch({ type: 'Navigation/BACK', key: refused.key });
}
