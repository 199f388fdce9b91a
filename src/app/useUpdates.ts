import { useEffect } from 'react';
import { AppState } from 'react-native';

import { systemAlert } from '@/platform/systemAlert';
import { findUpdate, restartApp, type Update } from '@/platform/updates';

async function install(update: Update, beforeRestart: () => void) {
  try {
    systemAlert('Đang cập nhật gói dữ liệu ...');
    await update.install();
    systemAlert('Đã cập nhật xong!');
    beforeRestart();
    await restartApp();
  } catch {
    // The running package stays.
  }
}

async function offerUpdate(beforeRestart: () => void) {
  const update = await findUpdate().catch(() => null);
  if (!update) return;
  systemAlert(
    'Đã có sẵn bản cập nhật mới',
    ['Bạn muốn cài đặt ngay bây giờ ?', update.description].filter(Boolean).join('\n'),
    [
      { text: 'Bỏ qua', style: 'cancel' },
      { text: 'Cài đặt ngay', onPress: () => void install(update, beforeRestart) },
    ],
  );
}

/** Looks for a newer script package at start and at every return to the app. */
export function useUpdates(beforeRestart: () => void) {
  useEffect(() => {
    void offerUpdate(beforeRestart);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void offerUpdate(beforeRestart);
    });
    return () => subscription.remove();
  }, [beforeRestart]);
}
