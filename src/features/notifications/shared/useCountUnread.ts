import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CountNotificationNotRead } from '../notificationCalls';

/** Sets the number on home's bell anew; without an answer it stays. */
export function useCountUnread() {
  const isStaff = useAppSelector((state) => state.user.is_outsider !== 1);
  const dispatch = useAppDispatch();
  return async () => {
    if (!isStaff) return;
    const total = await CountNotificationNotRead().catch(() => undefined);
    if (total !== undefined) dispatch(actions.notificationCountSuccess({ data: total }));
  };
}
