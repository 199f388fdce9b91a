import { useEffect } from 'react';

import { useRoute } from '@/navigation/useRoute';
import { useHasSystemAlert } from '@/platform/systemAlert';
import { vibrate } from '@/platform/vibrate';
import { isOverlayRaised } from '@/store/app/isOverlayRaised';
import { useAppSelector } from '@/store/hooks';

/**
 * Whether a scanner has to wait: for a message, for something that runs, or for whatever else `isCovered` stands for.
 * What waits for the employee is felt on a handset: nobody looks at one between two codes.
 */
export function useScanStop(isCovered = false) {
  const { isOnTop } = useRoute();
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const isBusy = useAppSelector(({ app }) => isOverlayRaised(app));
  const hasMessage = useAppSelector(({ app }) => app.showLoading && app.error !== null);
  const hasSystemAlert = useHasSystemAlert();
  const isStopped = isOnTop && (hasMessage || hasSystemAlert || isCovered);
  const isFelt = isHandset && isStopped;
  useEffect(() => {
    if (isFelt) vibrate();
  }, [isFelt]);
  return isBusy || isStopped;
}
