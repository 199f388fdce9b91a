import { useStore } from 'react-redux';

import { actions } from '@/store/actions';
import { useAppSelector, type AppAction } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

import { CountNotificationNotRead } from '../notificationCalls';

/** Sets the number on home's bell anew; without an answer it stays. */
export function useCountUnread() {
  const isStaff = useAppSelector((state) => state.user.is_outsider !== 1);
  const { getState, dispatch } = useStore<RootState, AppAction>();

  return async () => {
    if (!isStaff) return;
    let before: number;
    let total: number | undefined;
    do {
      before = getState().notification.count;
      total = await CountNotificationNotRead().catch(() => undefined);
      // Of what was read meanwhile, or has come, the answer may not know: then it is asked for again.
    } while (total !== undefined && getState().notification.count !== before);
    if (total !== undefined) dispatch(actions.notificationCountSuccess({ data: total }));
  };
}
