import { usePagedList } from '@/components/lists/usePagedList';
import { useOnChange } from '@/components/utils/useOnChange';
import { sharedQueries } from '@/data/sharedQueries';
import { useAppSelector } from '@/store/hooks';

import type { AppNotification } from './AppNotification';
import { markRead } from './notificationCalls';
import { NotificationCentre } from './NotificationCentre';
import { readGraphqlNotification, readPush } from './readNotification';
import { actionTypeOf } from './screenFor';

/** A push on top of the list has no id of its own yet. */
const keyOf = ({ id, notification_id }: AppNotification) => id ?? notification_id;

/** A push, as the main service will list it. */
const asRecord = (push: AppNotification): AppNotification => ({
  ...push,
  source: 'graphql',
  action: { ...push.action, action_type: actionTypeOf(push) },
});

const asRead = (notification: AppNotification) => ({ ...notification, isRead: true });

/** The notifications that the main service keeps. */
export function NotificationScreen() {
  const newNotify = useAppSelector((state) => state.notification.newNotify);
  const list = usePagedList({
    keyOf,
    loadPage: async (page) => {
      const { appNotification } = await sharedQueries.NotificationQuery(page);
      return appNotification?.map((record) => record && readGraphqlNotification(record));
    },
  });

  useOnChange(newNotify, (push) => {
    if (push) list.setRows((rows) => [asRecord(readPush(push)), ...rows]);
  });

  return (
    <NotificationCentre
      list={list}
      closeButton="Đã đọc"
      markRead={(notification) =>
        void markRead(notification).then(
          () => list.changeRow(keyOf(notification), { isRead: true }),
          () => {},
        )
      }
      markAllRead={async () => {
        await markRead();
        list.setRows((rows) => rows.map(asRead));
      }}
    />
  );
}
