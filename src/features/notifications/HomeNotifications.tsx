import { useEffect, useEffectEvent } from 'react';

import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CountNotificationNotRead } from './homeCalls';

/** What notifications need of home, which is there for as long as somebody is signed in. */
export function HomeNotifications() {
  const isStaff = useAppSelector((state) => state.user.is_outsider !== 1);
  const dispatch = useAppDispatch();

  const showCount = useEffectEvent((total?: number) => {
    if (total !== undefined) dispatch(actions.notificationCountSuccess({ data: total }));
  });
  useEffect(() => {
    if (isStaff)
      CountNotificationNotRead().then(
        (total) => showCount(total),
        () => {},
      );
  }, [isStaff]);

  return null;
}
