import { useEffect, useEffectEvent, useState } from 'react';

import { useIsForeground } from '@/platform/useIsForeground';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { screensOf } from '@/store/nav/router';

import type { AppNotification } from './AppNotification';
import { getNotificationShowWhenLogin, markRead } from './notificationCalls';
import { NotificationModal } from './NotificationModal';
import { readPush } from './readNotification';
import { actionTypeOf } from './screenFor';
import { useCountUnread } from './shared/useCountUnread';
import { useOpenNotification } from './useOpenNotification';
import { usePushes } from './usePushes';
import { useUnreadCount } from './useUnreadCount';

const TEXT_ONLY = 0;
const SHOWN_ONCE = 99;

/**
 * Pushes and the unread count, from when home is there until the employee signs out. They lie above all screens,
 * because a push can be opened from anywhere.
 */
export function HomeNotifications() {
  const isHomeThere = useAppSelector(({ nav }) => screensOf(nav)[0]?.routeName === 'Home');
  return isHomeThere ? <Notifications /> : null;
}

/** What fails here fails silently: nobody has asked for it. */
function Notifications() {
  const isForeground = useIsForeground();
  const [opened, setOpened] = useState<AppNotification | null>(null);
  const [shownOnce, setShownOnce] = useState<AppNotification | null>(null);
  const changeUnreadCount = useUnreadCount();
  const dispatch = useAppDispatch();

  const showOnce = (notificationId?: string | null) =>
    void getNotificationShowWhenLogin(notificationId).then(
      (unread) => unread && setShownOnce(unread),
      () => {},
    );

  const openNotification = useOpenNotification((push) => {
    if (actionTypeOf(push) === TEXT_ONLY) setOpened(push);
    if (actionTypeOf(push) === SHOWN_ONCE) showOnce(push.notification_id);
  });

  usePushes({
    onOpened: (push) => openNotification(readPush(push)),
    onReceived: (newNotify) => {
      dispatch(actions.notificationReset({ newNotify }));
      changeUnreadCount(1);
      if (actionTypeOf(readPush(newNotify)) === SHOWN_ONCE) showOnce(newNotify.notificationId);
    },
  });

  const start = useEffectEvent(() => showOnce());
  useEffect(() => start(), []);

  const countUnread = useEffectEvent(useCountUnread());
  // Of pushes that arrive while the app is in the background, nobody tells it.
  useEffect(() => {
    if (isForeground) void countUnread();
  }, [isForeground]);

  function markShownRead(notification: AppNotification) {
    setShownOnce(null);
    markRead(notification).then(
      () => changeUnreadCount(-1),
      () => {},
    );
  }

  return (
    <>
      {shownOnce ? (
        <NotificationModal
          notification={shownOnce}
          button="Đã đọc"
          onPress={() => markShownRead(shownOnce)}
          onBack={() => setShownOnce(null)}
        />
      ) : null}
      {opened ? (
        <NotificationModal notification={opened} button="Đóng" onPress={() => setOpened(null)} />
      ) : null}
    </>
  );
}
