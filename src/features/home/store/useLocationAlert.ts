import { Colors } from '@/config/theme/Colors';
import { useOnChange } from '@/components/utils/useOnChange';
import type { Coordinates } from '@/data/location/getLocation';
import { copyText } from '@/platform/clipboard';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

interface Search {
  location: Coordinates | null;
  locate: () => void;
}

/** Says when a search for the employee's store found none or failed, whichever screen began it. */
export function useLocationAlert({ location, locate }: Search) {
  const errorGetStore = useAppSelector((state) => state.user.errorGetStore);
  const dispatch = useAppDispatch();

  const close = () => dispatch(actions.appSetProps({ showLoading: false, locationError: null }));
  const retry = () => {
    close();
    locate();
  };

  useOnChange(errorGetStore, (error) => {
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
}
