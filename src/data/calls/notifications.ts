import { graphql } from 'relay-runtime';

/** The employee's notifications at the main service. */
export const notificationQuery = graphql`
  query NotificationQuery($page: Int, $limit: Int) {
    appNotification(limit: $limit, page: $page) {
      db_id
      notification_id
      title
      subtitle
      content
      data
      url
      pushed_at
      read
      icon
      image
    }
  }
`;

/** Without any id it marks all of the employee's notifications read. */
export const markReadMutation = graphql`
  mutation NotificationMarkReadMutation($id: String, $notification_id: String) {
    readUserNotification(id: $id, notification_id: $notification_id)
  }
`;
