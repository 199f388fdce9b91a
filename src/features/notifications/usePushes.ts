import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { ONESIGNAL_KEY } from '@/config/settings';
import { appVersion, deviceName } from '@/platform/device';
import { os } from '@/platform/os';
import { clearPushes, listenToPushes } from '@/platform/push';
import type { PushListener } from '@/platform/push.types';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

import { AddDeviceTokenApi } from './notificationCalls';

/** Tells the notification service where this phone is reached, and hands on the pushes that come. */
export function usePushes({ onReceived, onOpened }: Pick<PushListener, 'onReceived' | 'onOpened'>) {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const receive = useEffectEvent(onReceived);
  const open = useEffectEvent(onOpened);
  const keepPhoneId = useEffectEvent((deviceToken: string) =>
    dispatch(actions.userresetStateByKey({ deviceToken })),
  );

  useEffect(() => {
    let isOver = false;

    async function register(device_token: string) {
      await AddDeviceTokenApi({
        device_token,
        platform: os === 'ios' ? 1 : 2,
        app_version: appVersion,
        model_number: deviceName,
      });
      // Who has signed out meanwhile leaves no id to the next one.
      if (!isOver) keepPhoneId(device_token);
    }

    const stop = listenToPushes(ONESIGNAL_KEY, {
      onPhoneId: (id) => void register(id).catch(() => {}),
      onReceived: (push) => receive(push),
      onOpened: (push) => open(push),
    });
    return () => {
      isOver = true;
      stop();
      // One that is tapped later would wait for the next employee's sign-in, and lead them to this one's record.
      if (!store.getState().user.token) clearPushes(ONESIGNAL_KEY);
    };
  }, [store]);
}
