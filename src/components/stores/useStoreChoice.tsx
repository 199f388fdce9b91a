import { useState } from 'react';

import { useOverlay } from '@/navigation/useOverlay';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { HomeActionSheet } from './HomeActionSheet';
import { useStoreUpdate } from './useStoreUpdate';

/** These may work in another store than the one they stand in. */
const FREE_ROLES = ['Administrator', 'Empployyee App Change Store Location'];

interface Options {
  /** Nothing on the screen itself shows that the phone is looking. */
  isOverlaid?: boolean;
}

/**
 * What "Cập nhật cửa hàng" does: it looks where the phone stands, or asks first, by `storeSheet`, those who may choose
 * any store.
 */
export function useStoreChoice({ isOverlaid = false }: Options = {}) {
  const { apiRoles, storeSelected } = useAppSelector((state) => state.user);
  const [isAsking, setIsAsking] = useState(false);
  const { error, isSearching, locate } = useStoreUpdate();
  const { busy } = useOverlay();
  const search = () => void (isOverlaid ? busy(locate()) : locate());
  const dispatch = useAppDispatch();

  const mayChoose = apiRoles?.some((role) => FREE_ROLES.includes(role));
  const take = (store: StoreRecord) =>
    dispatch(
      actions.userresetStateByKey({ store, storeSelected: storeSelected.length ? storeSelected : [store] }),
    );
  const openList = () =>
    dispatch(actions.navChangeScreen({ screenName: 'STORE_LIST_HOME_SCREEN', onSelected: take }));

  return {
    error,
    isSearching,
    updateStore: mayChoose ? () => setIsAsking(true) : search,
    /** For a question of one's own. */
    openList: mayChoose ? openList : undefined,
    search,
    storeSheet: (
      <HomeActionSheet
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onGPS={search}
        onQRCode={openList}
      />
    ),
  };
}
