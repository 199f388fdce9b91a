import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { HomeModalChose } from '@/components/stores/HomeModalChose';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

const sameCode = (one: StoreRecord, other: StoreRecord) =>
  one.code?.toLowerCase() === other.code?.toLowerCase();

/** Where a search finds several stores, it asks for one, above whichever screen began the search. */
export function StoreChooser() {
  const {
    store,
    storeArrForSelectInHome: found,
    canChooseStoreInHome,
  } = useAppSelector((state) => state.user);
  const dispatch = useAppDispatch();
  return (
    <DialogContainer
      visible={canChooseStoreInHome}
      onBack={() => dispatch(actions.userresetStateByKey({ canChooseStoreInHome: false }))}
    >
      <HomeModalChose
        data={found}
        indexInit={store ? found.findIndex((one) => sameCode(one, store)) : 0}
        onPressChooseStore={(data) => dispatch(actions.userSelectStore({ data, error: { hasError: false } }))}
      />
    </DialogContainer>
  );
}
