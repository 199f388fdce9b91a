import { useState } from 'react';

import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { StoreFilter } from './StoreFilter';

const idsOf = (stores: readonly StoreRecord[]) => stores.map(({ db_id }) => db_id);

/** The stores that a history shows, all of them if there are none: its own choice, or that of the maintenance list. */
export function useStoreFilter(isShared = false) {
  const saved = useAppSelector((state) => state.user.storeSelected);
  const [own, setOwn] = useState<readonly StoreRecord[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  const dispatch = useAppDispatch();

  const stores = isShared ? saved : own;
  function choose(chosen: readonly StoreRecord[]) {
    if (!isShared) setOwn(chosen);
    else if (chosen.length === 0) dispatch(actions.delDataFilter());
    else dispatch(actions.qaqcGetHistoryonFilter({ storeSelected: [...chosen], store_id: idsOf(chosen) }));
  }

  return {
    store_id: idsOf(stores),
    open: () => setIsOpen(true),
    /** Lies above the history while it is open. */
    dialog: isOpen ? (
      <StoreFilter stores={stores} onChoose={choose} onClose={() => setIsOpen(false)} />
    ) : null,
  };
}
