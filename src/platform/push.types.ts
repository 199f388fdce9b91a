export interface PushNotification {
  notificationId: string;
  title?: string;
  body?: string;
  /** What the sender attached. */
  additionalData?: object;
}

export interface PushListener {
  /**
   * Takes the name under which the push service reaches this phone, as soon as it has given one, and each new one. Pushes
   * may come once that has resolved; after a failure it is tried again when the app comes to the front.
   */
  onPhoneId: (id: string) => Promise<void>;
  /** A push has arrived while the app is open; the phone shows it all the same. */
  onReceived: (push: PushNotification) => void;
  /** A push was tapped in the phone's tray. One that started the app waits until somebody listens. */
  onOpened: (push: PushNotification) => void;
}
