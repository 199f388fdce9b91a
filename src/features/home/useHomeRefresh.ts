import { useEffect, useEffectEvent, useState } from 'react';

import { useOnChange } from '@/components/utils/useOnChange';
import { useSignedInAgain } from '@/data/useCutOff';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useToday } from '@/platform/useToday';

/** When home was last looked at: on which day, and how often the phone had been away for a while by then. */
function useLastLook() {
  const today = useToday();
  const [returns, setReturns] = useState(0);
  useReturn(() => setReturns((count) => count + 1));
  const { isOnTop } = useRoute<'Home'>();
  const [look, setLook] = useState({ today, returns });
  if (isOnTop && (look.today !== today || look.returns !== returns)) setLook({ today, returns });
  return look;
}

type Load = (isAsked: boolean) => Promise<void>;

/**
 * Loads all of home: when it opens, when it is seen on another day or by somebody who had to sign in again, and whenever
 * somebody asks for it. Each part is told whether somebody did. The figures, which ask most, come last, because phones
 * send only a few calls to one service at a time. They alone are loaded when home is seen again after a while away:
 * whoever comes back to another screen doesn't wait for them.
 */
export function useHomeRefresh(parts: readonly Load[], loadFigures: Load) {
  const [isRefreshing, setRefreshing] = useState(false);
  const loadAll = (isAsked: boolean) => Promise.all([...parts, loadFigures].map((load) => load(isAsked)));

  const look = useLastLook();
  const loadUnasked = useEffectEvent(() => void loadAll(false));
  useEffect(() => loadUnasked(), [look.today]);
  useOnChange(look, (now, before) => {
    if (now.today === before.today) void loadFigures(false);
  });
  useSignedInAgain(() => void loadAll(false));

  return {
    isRefreshing,
    refresh: () => {
      setRefreshing(true);
      void loadAll(true).then(() => setRefreshing(false));
    },
  };
}
