/*
 * Serves employees their own notifications, through queries and mutations as well as through REST
 * routes. Both ways read the same list and mark its entries as read in place, so the unread count
 * is worked out anew for each call. They differ in form: queries give title, content and data as
 * JSON strings and page by number, while REST gives plain values and pages by offset.
 */
import { defineFeature } from '../../defineFeature';
import { pageFrom1, record, records } from '../../replies';
import type { Employee } from '../../world/employees';
import { notificationsOf } from './notificationsOf';

interface Wanted {
  page?: number | null;
  limit?: number | null;
  type?: number | null;
  notification_id?: string | null;
}

/**
 * Only Vietnamese is filled in; clients get a JSON string that they have to parse.
 */
const inBothLanguages = (text: string) => JSON.stringify({ vi: text });

export default defineFeature((world) => {
  const { all } = notificationsOf(world);
  const countUnread = (employee: Employee) => all(employee).filter(({ read }) => !read).length;

  return {
    query: {
      appNotification({ page, limit, type, notification_id }: Wanted, { employee }) {
        // Null and a missing type both mean no filter, while a type of 0 still filters. An empty
        // notification_id does not.
        const found = all(employee).filter(
          (notification) =>
            (type == null || notification.data?.action_type === type) &&
            (!notification_id || notification.notification_id === notification_id),
        );
        return pageFrom1(found, page, limit).map(({ title, content, data, sentAt, ...notification }) => ({
          ...notification,
          title: inBothLanguages(title),
          content: inBothLanguages(content),
          data: data && JSON.stringify(data),
          pushed_at: sentAt.format('YYYY-MM-DD HH:mm:ss'),
        }));
      },
      countAppNotification: (_, { employee }) => ({ count: countUnread(employee) }),
    },
    mutation: {
      readUserNotification(
        { id, notification_id }: { id?: string | null; notification_id?: string | null },
        { employee },
      ) {
        // An id takes precedence and is compared with db_id as text; notification_id counts only
        // without one. If neither is given, everything is marked as read.
        for (const notification of all(employee)) {
          const isMeant =
            id == null ? notification.notification_id === notification_id : String(notification.db_id) === id;
          if (isMeant || (id == null && notification_id == null)) notification.read = true;
        }
        // True even if nothing matched.
        return true;
      },
    },
    rest: {
      'GET /notification/notifications/count': (_, { employee }) => record({ total: countUnread(employee) }),

      'GET /notification/notifications'({ next, limit }: { next: string; limit: string }, { employee }) {
        // The cursor is an offset written as a string, and without one the list starts at 0.
        const [from, length] = [Number(next || 0), Number(limit)];
        const page = all(employee).slice(from, from + length);
        // The next cursor is null on the last page: 25 notifications with a limit of 10 give "10",
        // "20" and then null.
        return records(
          page.map(({ id, notification_id, title, content, data, image, read, sentAt }) => ({
            id,
            notification_id,
            title,
            content,
            attributes: data,
            image_url: image,
            is_read: read,
            created_at: sentAt.format(),
          })),
          from + length < all(employee).length ? String(from + length) : null,
        );
      },

      /** No ids at all mean every notification. */
      'PATCH /notification/notifications/mark-read'({ ids }: { ids: string[] }, { employee }) {
        // The ids here are those of the REST list, neither db_id nor notification_id. Unknown ones
        // are passed over.
        for (const notification of all(employee)) {
          if (ids.length === 0 || ids.includes(notification.id)) notification.read = true;
        }
        return record();
      },

      'POST /notification/user/devices': () => record(),
    },
  };
});
