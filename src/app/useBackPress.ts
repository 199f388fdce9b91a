import { use, useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/hardwareBack';

import { RouteContext } from './useRoute';

/** Takes the phone's back button for something that lies over its screen, as long as no route lies above. */
export function useBackPress(onBack: () => void) {
  const isOnTop = use(RouteContext)?.isOnTop ?? true;
  const press = useEffectEvent(onBack);
  useEffect(() => {
    if (!isOnTop) return;
    return onHardwareBack(() => {
      press();
      return true;
    });
  }, [isOnTop]);
}
