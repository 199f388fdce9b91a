import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { ONESIGNAL_KEY } from '@/config/settings';
import { appVersion, deviceName } from '@/platform/device';
import { os } from '@/platform/os';
import { clearPushes, listenToPushes, stopPushes } from '@/platform/push';
import type { PushListener } from '@/platform/push.types';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import { isSigningInAgain } from '@/store/nav/router';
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
    // Until the notification service knows whose phone this is now, all that comes is for the employee before.
    const isOurs = () => store.getState().user.deviceToken !== undefined;

    async function register(device_token: string) {
      await AddDeviceTokenApi({
        device_token,
        platform: os === 'ios' ? 1 : 2,
        app_version: appVersion,
        model_number: deviceName,
      });
      // Who has signed out meanwhile leaves no id to the next one.
      if (isOver) return;
      if (!isOurs()) clearPushes(ONESIGNAL_KEY);
      keepPhoneId(device_token);
    }

    const stop = listenToPushes(ONESIGNAL_KEY, {
      onPhoneId: register,
      onReceived: (push) => isOurs() && receive(push),
      onOpened: (push) => isOurs() && open(push),
    });
    return () => {
      isOver = true;
      stop();
      const { user, nav } = store.getState();
      if (user.token && !isSigningInAgain(nav)) return;
      // The session may have ended without a word to the notification service, which goes on sending.
      stopPushes(ONESIGNAL_KEY);
      clearPushes(ONESIGNAL_KEY);
    };
  }, [store]);
}
