import { useEffect } from 'react';

import type { AppStore } from '@/data/createAppStore';
import { isInUse } from '@/navigation/useBackPress';
import { onReturn } from '@/platform/onReturn';
import { systemAlert } from '@/platform/systemAlert';
import { findUpdate, restartApp, type Update } from '@/platform/updates';
import { isOverlayRaised } from '@/store/app/isOverlayRaised';
import { screensOf } from '@/store/nav/router';

type Store = Pick<AppStore, 'getState' | 'flush'>;

/** Something is open above home, or is being sent: a restart would throw away what is in it. */
function isAnybodyAtWork({ getState }: Store) {
  const { nav, app } = getState();
  const [home, ...others] = screensOf(nav);
  return others.length > 0 || isInUse(home!.key) || isOverlayRaised(app);
}

async function install(update: Update, store: Store) {
  const installed = update.install();
  void systemAlert('Đang cập nhật gói dữ liệu ...', undefined, undefined, { until: installed });
  await installed;
  const restart = () => restartApp(store.flush);
  if (isAnybodyAtWork(store))
    return systemAlert(
      'Đã cập nhật xong!',
      'Bạn muốn khởi động lại ứng dụng ngay bây giờ? Những gì chưa gửi trên trang đang mở sẽ mất.',
      [
        { text: 'Để sau', style: 'cancel' },
        { text: 'Khởi động lại', onPress: restart },
      ],
    );
  void systemAlert('Đã cập nhật xong!');
  await restart();
}

async function offerUpdate(store: Store) {
  const update = await findUpdate();
  if (!update) return;
  await systemAlert(
    'Đã có sẵn bản cập nhật mới',
    ['Bạn muốn cài đặt ngay bây giờ ?', update.description].filter(Boolean).join('\n'),
    [
      { text: 'Bỏ qua', style: 'cancel' },
      { text: 'Cài đặt ngay', onPress: () => install(update, store) },
    ],
  );
}

/** Who takes a photo for a form, or allows it, hasn't left. */
const PHOTO_TAKEN = 60_000;

/** Looks for a newer script package at start and at every return to the app. */
export function useUpdates(store: Store) {
  useEffect(() => {
    let isOffering = false;

    /** One offer at a time: the phone may come back with the last one still open, or under way. */
    async function check() {
      if (isOffering) return;
      isOffering = true;
      // After a failure the running package stays, until the next return to the app.
      await offerUpdate(store).catch(() => {});
      isOffering = false;
    }

    void check();
    return onReturn(PHOTO_TAKEN, () => void check());
  }, [store]);
}
