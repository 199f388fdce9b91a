import { useState } from 'react';

import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

const idsOf = (stores: readonly StoreRecord[]) => stores.map(({ db_id }) => db_id);

/** The stores that a history shows, all of them if there are none: its own choice, or that of the maintenance list. */
export function useStoreFilter(isShared = false) {
  const saved = useAppSelector((state) => state.user.storeSelected);
  const [own, setOwn] = useState<readonly StoreRecord[]>([]);
  const dispatch = useAppDispatch();

  const stores = isShared ? saved : own;
  return {
    stores,
    store_id: idsOf(stores),
    choose: (chosen: readonly StoreRecord[]) =>
      isShared
        ? dispatch(
            chosen.length > 0
              ? actions.qaqcGetHistoryonFilter({ storeSelected: [...chosen], store_id: idsOf(chosen) })
              : actions.delDataFilter(),
          )
        : setOwn(chosen),
  };
}
