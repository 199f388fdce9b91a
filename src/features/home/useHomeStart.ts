import { useEffect, useEffectEvent, useState } from 'react';

import { checkDevice } from '@/components/utils/checkDevice';
import { FALLBACK_STORE } from '@/store/user/fallbackStore';
import { SCANNER_DEVICE_LIST_URL } from '@/config/settings';
import { callService } from '@/data/callService';
import { NoAnswerError } from '@/data/NoAnswerError';
import { useIsForeground } from '@/platform/useIsForeground';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { useOverlayQuestion } from './useOverlayQuestion';

/** In milliseconds: how soon a phone without a network asks again. */
const RETRY = 5000;

async function checkIsScanDevice(): Promise<boolean> {
  const { text } = await callService(SCANNER_DEVICE_LIST_URL, {});
  const { device_scans_name } = JSON.parse(text) as { device_scans_name: string[] };
  return checkDevice(device_scans_name);
}

/** What the rest of the app expects of home, which lies under every other screen. */
export function useHomeStart() {
  useOverlayQuestion();
  const { store, is_outsider } = useAppSelector((state) => state.user);
  const dispatch = useAppDispatch();

  const giveStore = useEffectEvent(() => {
    if (!store && is_outsider !== 1) dispatch(actions.userSelectStore({ data: FALLBACK_STORE }));
  });
  useEffect(() => giveStore(), []);

  const isForeground = useIsForeground();
  const [isHandsetKnown, setIsHandsetKnown] = useState(false);
  const saveHandset = useEffectEvent((data: boolean) => {
    dispatch(actions.checkScanDevice({ data }));
    setIsHandsetKnown(true);
  });
  // A handset that started without a network must not stay a camera phone all day.
  useEffect(() => {
    if (!isForeground || isHandsetKnown) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const ask = () =>
      checkIsScanDevice().then(saveHandset, (error) => {
        if (error instanceof NoAnswerError && !isOver) timer = setTimeout(ask, RETRY);
      });
    void ask();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isForeground, isHandsetKnown]);
}
