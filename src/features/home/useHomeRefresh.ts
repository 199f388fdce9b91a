import { useEffect, useEffectEvent, useState } from 'react';

import { useSignedInAgain } from '@/data/useCutOff';
import { useRoute } from '@/navigation/useRoute';
import { useToday } from '@/platform/useToday';

/** The day on which home was last looked at. */
function useDaySeen() {
  const today = useToday();
  const { isOnTop } = useRoute<'Home'>();
  const [daySeen, setDaySeen] = useState(today);
  if (isOnTop && daySeen !== today) setDaySeen(today);
  return daySeen;
}

/**
 * Loads all of home: when it opens, when it is seen on another day or by somebody who had to sign in again, and whenever
 * somebody asks for it. Each part is told whether somebody did.
 */
export function useHomeRefresh(loads: readonly ((isAsked: boolean) => Promise<void>)[]) {
  const [isRefreshing, setRefreshing] = useState(false);
  const loadAll = (isAsked: boolean) => Promise.all(loads.map((load) => load(isAsked)));

  const daySeen = useDaySeen();
  const loadUnasked = useEffectEvent(() => void loadAll(false));
  useEffect(() => loadUnasked(), [daySeen]);
  useSignedInAgain(() => void loadAll(false));

  return {
    isRefreshing,
    refresh: () => {
      setRefreshing(true);
      void loadAll(true).then(() => setRefreshing(false));
    },
  };
}
