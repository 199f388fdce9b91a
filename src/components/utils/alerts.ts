import { os } from '@/platform/os';
import { systemAlert } from '@/platform/systemAlert';

const onlyByButton = { cancelable: false };

/** iOS shows no alert while a modal is still closing: what follows one waits for it. */
export const showAlertDelay = (show: () => void) => {
  if (os === 'android') show();
  else setTimeout(show, 100);
};

export const showAlert = (title: string | null = 'Thông báo', message?: string, onClose?: () => void) =>
  systemAlert(title ?? '', message, [{ text: 'OK', onPress: onClose }], onlyByButton);

export const showAlertYesNo = (
  message = 'Lỗi hệ thống',
  onYes?: () => void,
  title: string | null = 'Thông báo',
) => systemAlert(title ?? '', message, [{ text: 'Đồng ý', onPress: onYes }, { text: 'Huỷ' }], onlyByButton);
