import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { Colors } from '@/components/theme/Colors';
import { useOnChange } from '@/components/utils/useOnChange';
import type { Coordinates } from '@/data/location/getLocation';
import { copyText } from '@/platform/clipboard';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { HomeModalChose } from './HomeModalChose';

interface Search {
  location: Coordinates | null;
  locate: () => void;
}

const sameCode = (one: StoreRecord, other: StoreRecord | null) =>
  one.code?.toLowerCase() === other?.code?.toLowerCase();

/**
 * Follows every search for the employee's store, whichever screen began it: says when there is none or the search
 * failed, and gives the chooser for the place where several stores stand.
 */
export function useStoreAnswers({ location, locate }: Search) {
  const user = useAppSelector((state) => state.user);
  const { store, storeArrForSelectInHome: found } = user;
  const dispatch = useAppDispatch();

  const close = () => dispatch(actions.appSetProps({ showLoading: false, locationError: null }));
  const retry = () => {
    close();
    locate();
  };

  useOnChange(user.errorGetStore, (error) => {
    if (!error || !error.hasError) return;
    const position = location ? `${location.latitude} , ${location.longitude}` : '';
    const noStoreHere = {
      title: 'Vị trí không chính xác',
      message: 'Không tìm được cửa hàng xung quanh vị trí hiện tại của bạn.',
      payload: location ?? undefined,
      showCoppy: true,
      onPressCoppy: () => copyText(position),
    };
    const searchFailed = { title: 'Chưa cập nhật được cửa hàng', message: error.message };
    dispatch(
      actions.appSetProps({
        showLoading: true,
        locationError: {
          ...(error.message ? searchFailed : noStoreHere),
          buttons: [
            { text: 'Đóng', color: Colors.warm_grey, onPress: close },
            { text: 'Thử lại', onPress: retry },
          ],
        },
      }),
    );
  });

  return (
    <DialogContainer
      visible={user.canChooseStoreInHome}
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
