import { systemAlert } from './systemAlert';

/** The browser has no such permission; the test phone asks in the system's place. */
export const askForDispalayOverOtherAppsPermission = () =>
  new Promise<boolean>((resolve) =>
    systemAlert('Talvenoria', 'Cho phép hiển thị trên các ứng dụng khác?', [
      { text: 'Từ chối', onPress: () => resolve(false) },
      { text: 'Cho phép', onPress: () => resolve(true) },
    ]),
  );
