import { defineFeature } from '../../defineFeature';
import { pageFrom1, record } from '../../replies';
import type { Employee } from '../../world/employees';
import { notificationsOf } from './notificationsOf';

interface Wanted {
  page?: number | null;
  limit?: number | null;
  type?: number | null;
  notification_id?: string | null;
}

const inBothLanguages = (text: string) => JSON.stringify({ vi: text });

export default defineFeature((world) => {
  const all = notificationsOf(world);
  const countUnread = (employee: Employee) => all(employee).filter(({ read }) => !read).length;

  return {
    query: {
      appNotification({ page, limit, type, notification_id }: Wanted, { employee }) {
        const found = all(employee).filter(
          (notification) =>
            (type == null || notification.action_type === type) &&
            (!notification_id || notification.notification_id === notification_id),
        );
        return pageFrom1(found, page, limit).map(
          ({ title, content, action_type, action_id, ...notification }) => ({
            ...notification,
            title: inBothLanguages(title),
            content: inBothLanguages(content),
            data: JSON.stringify({ action_type, action_id }),
          }),
        );
      },
      countAppNotification: (_, { employee }) => ({ count: countUnread(employee) }),
    },
    mutation: {
      readUserNotification({ id }: { id?: string | null }, { employee }) {
        for (const notification of all(employee)) {
          if (id == null || String(notification.db_id) === id) notification.read = true;
        }
        return true;
      },
    },
    rest: {
      'GET /notification/notifications/count': (_, { employee }) => record({ total: countUnread(employee) }),
    },
  };
});
