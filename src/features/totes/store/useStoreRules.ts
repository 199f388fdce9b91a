import { useEffect } from 'react';

import type { storeScanInToteListQuery } from '@/__generated__/storeScanInToteListQuery.graphql';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { scanInToteListQuery } from '@/data/sharedQueries';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Whether the store scans seals. What it answered once holds on when the network is gone. */
export function useStoreRules(store_code?: string | null) {
  const remembered = useAppSelector(({ transposter }) => transposter.storeTypes[store_code ?? '']);
  const { data, isLoading, reload } = useGraphQuery<storeScanInToteListQuery>(
    scanInToteListQuery,
    { store_code: store_code ?? '' },
    { force: true, skip: !store_code },
  );
  const list = data?.storeScanInToteListQuery;
  // A store for which the service keeps no list scans no seals. An answer that lacks the field says nothing of it.
  const answered = list === undefined ? undefined : (list?.store_type ?? '');
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (store_code && answered !== undefined)
      dispatch(actions.setToteStoreType({ store_code, store_type: answered }));
  }, [dispatch, store_code, answered]);

  const storeType = answered ?? remembered ?? (data ? '' : undefined);
  return {
    isKnown: storeType !== undefined,
    isLoading,
    ask: reload,
    hasSeals: storeType === 'store',
  };
}
