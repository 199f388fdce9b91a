import { useState } from 'react';

import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';
import { filterOf } from '@/store/user/ticketFilter';

import { StoreFilter } from './StoreFilter';

const idsOf = (stores: readonly StoreRecord[]) => stores.map(({ db_id }) => db_id);

/** The stores that a history shows, all of them if there are none: its own choice, or that of the maintenance list. */
export function useStoreFilter(isShared = false) {
  const user = useAppSelector((state) => state.user);
  const [own, setOwn] = useState<readonly StoreRecord[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  const dispatch = useAppDispatch();

  const stores = isShared ? filterOf(user, 'maintenance').stores : own;
  const change = isShared
    ? {
        onChoose: (chosen: readonly StoreRecord[]) =>
          dispatch(actions.qaqcGetHistoryonFilter({ storeSelected: [...chosen], store_id: idsOf(chosen) })),
        onClear: () => dispatch(actions.delDataFilter()),
      }
    : { onChoose: setOwn, onClear: () => setOwn([]) };

  return {
    store_id: idsOf(stores),
    open: () => setIsOpen(true),
    /** Lies above the history while it is open. */
    dialog: isOpen ? <StoreFilter stores={stores} {...change} onClose={() => setIsOpen(false)} /> : null,
  };
}
