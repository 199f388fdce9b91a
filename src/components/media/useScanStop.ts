import { useEffect } from 'react';

import { useRoute } from '@/navigation/useRoute';
import { useHasSystemAlert } from '@/platform/systemAlert';
import { vibrate } from '@/platform/vibrate';
import { useAppSelector } from '@/store/hooks';

/**
 * Whether a message lies above a scanner, or whatever else `isCovered` stands for. On a handset it is felt: nobody
 * looks at one between two codes.
 */
export function useScanStop(isCovered = false) {
  const { isOnTop } = useRoute();
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const hasMessage = useAppSelector(({ app }) => app.showLoading && app.error !== null);
  const hasSystemAlert = useHasSystemAlert();
  const isStopped = isOnTop && (hasMessage || hasSystemAlert || isCovered);
  const isFelt = isHandset && isStopped;
  useEffect(() => {
    if (isFelt) vibrate();
  }, [isFelt]);
  return isStopped;
}
