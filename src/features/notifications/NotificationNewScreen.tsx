import { useOverlay } from '@/navigation/useOverlay';
import { usePagedList } from '@/components/lists/usePagedList';

import type { AppNotification } from './AppNotification';
import { GetNotificationsApi, ReadNotificationApi } from './notificationCalls';
import { NotificationCentre } from './NotificationCentre';
import { useUnreadCount } from './useUnreadCount';

/** The notifications that the notification service keeps: those behind home's bell. */
export function NotificationNewScreen() {
  const changeUnreadCount = useUnreadCount();
  const { busy, tellFailure } = useOverlay();
  const list = usePagedList<AppNotification>({
    limit: 100,
    // Without a mark, a full page was the last one: the service would begin again.
    loadPage: async ({ page, limit }, next = '') =>
      page > 1 && !next ? [] : GetNotificationsApi({ next, limit }),
  });

  async function markRead({ id, isRead }: AppNotification) {
    if (isRead) return;
    try {
      await busy(ReadNotificationApi([id]));
      list.changeRow(id, { isRead: true });
      changeUnreadCount(-1);
    } catch (error) {
      tellFailure(error);
    }
  }

  return (
    <NotificationCentre
      list={list}
      closeButton="Đóng"
      markRead={(notification) => void markRead(notification)}
      markAllRead={async () => {
        await ReadNotificationApi([]);
        list.refresh();
      }}
    />
  );
}
