import { openAppSettings } from '@/platform/appSettings';
import { systemAlert } from '@/platform/systemAlert';

/** Says which access is missing, and leads to the phone's settings. */
export const askForSettings = (message: string) =>
  systemAlert(
    'Thông báo',
    message,
    [
      { text: 'Hủy', style: 'cancel' },
      { text: 'Đồng ý', onPress: openAppSettings },
    ],
    { cancelable: true },
  );
