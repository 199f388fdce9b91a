import { useEffect, useEffectEvent, useState } from 'react';
import { graphql } from 'relay-runtime';

import type { AsmDetailScreenGetStoreQuery } from '@/__generated__/AsmDetailScreenGetStoreQuery.graphql';
import { useRealStore } from '@/components/stores/useRealStore';
import { useStoreUpdate } from '@/components/stores/useStoreUpdate';
import { useOnChange } from '@/components/utils/useOnChange';
import { runOperation } from '@/data/graphql/runOperation';
import { getLocation } from '@/data/location/getLocation';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { LocationFailure } from '@/platform/LocationFailure';
import { useIsForeground } from '@/platform/useIsForeground';
import { useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

const query = graphql`
  query AsmDetailScreenGetStoreQuery($latitude: Float, $longitude: Float) {
    store(latitude: $latitude, longitude: $longitude, app: Employee) {
      db_id
      name
      address
      district
      code
      latitude
      longitude
    }
  }
`;

async function findStoresHere() {
  const { store } = await runOperation<AsmDetailScreenGetStoreQuery>(query, await getLocation());
  return (store ?? []).filter((found) => found?.db_id != null) as StoreRecord[];
}

/**
 * The store that is visited: the one where the phone stands when the screen opens, or comes back from a pocket. The
 * employee's own store stays as it is, unless they ask for a new position.
 */
export function useVisitedStore() {
  const { goBack } = useRoute<'AsmDetailScreen'>();
  const own = useRealStore();
  const offered = useAppSelector((state) => state.user.storeArrForSelectInHome);
  const outcome = useAppSelector((state) => state.user.errorGetStore);
  const { tell, tellFailure } = useOverlay();
  const whenOnTop = useWhenOnTop();
  const update = useStoreUpdate();
  const [store, setStore] = useState(own);
  /** All that stand here, where there are several: each visit is asked which of them it is about. */
  const [nearby, setNearby] = useState<readonly StoreRecord[]>([]);
  const [search, setSearch] = useState<'running' | 'failed' | 'done'>('running');

  function offer(several: readonly StoreRecord[]) {
    setNearby(several);
    setSearch('done');
  }

  function takeOver(found: StoreRecord) {
    setStore(found);
    offer([]);
  }

  function take(found: readonly StoreRecord[]) {
    if (found.length === 1) return takeOver(found[0]!);
    if (found.length > 1) return offer(found);
    setNearby([]);
    setSearch('failed');
    whenOnTop(() => tell({ message: 'Không tìm thấy store nào quanh bạn', button: 'OK', onClose: goBack }));
  }

  function fail(error: unknown) {
    setSearch('failed');
    // Without a position nobody can say where they are; a service that keeps silent can be asked again.
    if (error instanceof LocationFailure) whenOnTop(() => tellFailure(error, { onClose: goBack }));
  }

  const find = () => void findStoresHere().then(take, fail);
  function findAgain() {
    setSearch('running');
    find();
  }
  const begin = useEffectEvent(find);
  useEffect(() => begin(), []);
  /** The phone may have come to another store in a pocket. Who is on the way can still leave the last one. */
  async function findNext() {
    setSearch('running');
    const found = await findStoresHere().catch(() => []);
    if (found.length > 0) take(found);
    else setSearch(search);
  }
  useOnChange(useIsForeground(), (isForeground) => {
    if (isForeground && search !== 'running') void findNext();
  });

  useOnChange(offered, offer);
  useOnChange(own, (chosen) => chosen && takeOver(chosen));
  useOnChange(outcome, (ended) => {
    if (!ended || !ended.hasError || ended.message) return;
    // No store stands where the phone is now: there is nothing to come to.
    setNearby([]);
    setSearch('failed');
  });

  return {
    store,
    nearby,
    choose: setStore,
    /** The position alone doesn't say that it is this store. */
    isOneOfSeveral: [...nearby, ...offered].some(({ db_id }) => db_id === store?.db_id),
    isSearching: search === 'running' || update.isSearching,
    /** Given when the search failed, and nobody knows whether the employee is at this store. */
    retry: search === 'failed' ? findAgain : undefined,
    /** Makes the store where the phone stands now the employee's own, too. */
    update: () => void update.locate(),
  };
}
