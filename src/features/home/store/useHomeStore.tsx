import { useState } from 'react';

import { useStoreUpdate } from '@/components/stores/useStoreUpdate';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { HomeActionSheet } from './HomeActionSheet';

/** These may work in another store than the one they stand in. */
const FREE_ROLES = ['Administrator', 'Empployyee App Change Store Location'];

/** The store that the employee works in, and the ways to another one. */
export function useHomeStore() {
  const { apiRoles, storeSelected } = useAppSelector((state) => state.user);
  const [isAsking, setIsAsking] = useState(false);
  const search = useStoreUpdate();
  const locate = () => void search.locate();
  const dispatch = useAppDispatch();

  const mayChoose = apiRoles?.some((role) => FREE_ROLES.includes(role));

  function take(store: StoreRecord) {
    search.forgetError();
    dispatch(
      actions.userresetStateByKey({ store, storeSelected: storeSelected.length ? storeSelected : [store] }),
    );
  }

  return {
    updateStore: search.locate,
    navbar: {
      error: search.error,
      isUpdating: search.isSearching,
      onPressUpdateStore: mayChoose ? () => setIsAsking(true) : locate,
    },
    storeSheet: (
      <HomeActionSheet
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onGPS={locate}
        onQRCode={() =>
          dispatch(actions.navChangeScreen({ screenName: 'STORE_LIST_HOME_SCREEN', onSelected: take }))
        }
      />
    ),
  };
}
