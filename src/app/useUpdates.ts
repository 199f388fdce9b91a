import { useEffect } from 'react';
import { AppState } from 'react-native';

import { systemAlert } from '@/platform/systemAlert';
import { findUpdate, restartApp, type Update } from '@/platform/updates';

async function install(update: Update, beforeRestart: () => void) {
  void systemAlert('Đang cập nhật gói dữ liệu ...');
  await update.install();
  void systemAlert('Đã cập nhật xong!');
  beforeRestart();
  await restartApp();
}

async function offerUpdate(beforeRestart: () => void) {
  const update = await findUpdate();
  if (!update) return;
  await systemAlert(
    'Đã có sẵn bản cập nhật mới',
    ['Bạn muốn cài đặt ngay bây giờ ?', update.description].filter(Boolean).join('\n'),
    [
      { text: 'Bỏ qua', style: 'cancel' },
      { text: 'Cài đặt ngay', onPress: () => install(update, beforeRestart) },
    ],
  );
}

/** Looks for a newer script package at start and at every return to the app. */
export function useUpdates(beforeRestart: () => void) {
  useEffect(() => {
    let isOffering = false;

    /** One offer at a time: the phone may come back with the last one still open, or under way. */
    async function check() {
      if (isOffering) return;
      isOffering = true;
      // After a failure the running package stays, until the next return to the app.
      await offerUpdate(beforeRestart).catch(() => {});
      isOffering = false;
    }

    void check();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void check();
    });
    return () => subscription.remove();
  }, [beforeRestart]);
}
