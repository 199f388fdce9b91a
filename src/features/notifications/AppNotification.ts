/** What a notification is about, as its sender wrote it. */
export interface NotificationAction {
  action_type?: number | string;
  action_id?: number | string;
  action_url?: string;
  content_html?: string;
}

/** A notification, whichever of its three sources it came from. */
export interface AppNotification {
  source: 'push' | 'graphql' | 'rest';
  /** The record's own id in its list; a push has none. */
  id?: number | string;
  /** The id of what was sent, perhaps to many. */
  notification_id?: string | null;
  title: string;
  content: string;
  icon?: string | null;
  image?: string | null;
  sentAt?: string | null;
  /** When it was sent, as the whole notification shows it. */
  date: string;
  isRead: boolean;
  /** Without it, the notification opens nothing. */
  action?: NotificationAction | null;
}
