import { useRef } from 'react';

import { usePagedList } from '@/components/lists/usePagedList';

import type { AppNotification } from './AppNotification';
import { GetNotificationsApi, ReadNotificationApi } from './notificationCalls';
import { NotificationCentre } from './NotificationCentre';
import { useUnreadCount } from './useUnreadCount';

/** The notifications that the notification service keeps: those behind home's bell. */
export function BellScreen() {
  const changeUnreadCount = useUnreadCount();
  const list = usePagedList<AppNotification>({
    limit: 100,
    // Without a mark, a full page was the last one: the service would begin again.
    loadPage: async ({ page, limit }, next = '') =>
      page > 1 && !next ? [] : GetNotificationsApi({ next, limit }),
  });

  /** Those that the service hasn't answered for yet: each lowers the number on home's bell once. */
  const marking = useRef(new Set<AppNotification['id']>());

  /** In silence: what was tapped is open already. */
  function markRead({ id, isRead }: AppNotification) {
    if (isRead || marking.current.has(id)) return;
    marking.current.add(id);
    ReadNotificationApi([id])
      .then(
        () => {
          list.changeRow(id, { isRead: true });
          changeUnreadCount(-1);
        },
        () => {},
      )
      .finally(() => marking.current.delete(id));
  }

  return (
    <NotificationCentre
      list={list}
      closeButton="Đóng"
      markRead={markRead}
      markAllRead={async () => {
        await ReadNotificationApi([]);
        list.refresh();
      }}
    />
  );
}
