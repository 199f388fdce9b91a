import { useState } from 'react';

import { useRounds } from '@/components/utils/useRounds';
import { ServiceError } from '@/data/ServiceError';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { CouchDBUserContext } from '@/store/user/userSlice';

import { isOffered } from './permissions';

interface Answer {
  readonly apiPermission?: readonly ({ readonly name?: string | null } | null | undefined)[] | null;
  readonly couchDBUserContext?: object | null;
}

/**
 * What the employee may use: at once what they were allowed last time, then what the service says. No tile moves
 * under a finger: while the screen is on top, new ones wait, and lost ones leave their place empty.
 */
export function useOffer(ask: () => Promise<Answer>) {
  const granted = useAppSelector((state) => state.lastHome.granted);
  const [arranged, setArranged] = useState(granted);
  const [error, setError] = useState<unknown>(null);
  const { isOnTop } = useRoute();
  const dispatch = useAppDispatch();
  const beginRound = useRounds();

  if (granted && arranged !== granted && !(arranged && isOnTop)) setArranged(granted);

  async function load() {
    const counts = beginRound();
    setError(null);
    try {
      const { apiPermission, couchDBUserContext: account } = await ask();
      if (!counts()) return;
      if (!apiPermission) return setError(new ServiceError());
      dispatch(actions.saveLastHome({ granted: apiPermission.flatMap((held) => held?.name ?? []) }));
      if (account) dispatch(actions.saveCouchDbUser(account as CouchDBUserContext));
    } catch (failure) {
      if (counts()) setError(failure);
    }
  }

  return {
    /** The permissions by which the tiles are arranged; null while there is nothing to go by. */
    arranged: arranged ?? (error ? [] : null),
    mayUse: (entry: MenuHomeEntry) => isOffered(entry, granted ?? []),
    error,
    load,
    /** The same for somebody who asked for it, and expects to see what is new. */
    reload: async () => {
      await load();
      setArranged(null);
    },
  };
}
