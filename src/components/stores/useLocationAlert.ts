import { Colors } from '@/config/theme/Colors';
import type { Coordinates } from '@/data/location/getLocation';
import { copyText } from '@/platform/clipboard';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

interface Search {
  position: Coordinates;
  /** Why the search failed; none when it ended without a store. */
  message?: string;
  retry: () => void;
}

/** Says that no store was found where the phone stands, or that the search failed. */
export function useLocationAlert() {
  const dispatch = useAppDispatch();
  const close = () => dispatch(actions.appSetProps({ showLoading: false, locationError: null }));

  return ({ position, message, retry }: Search) => {
    const noStoreHere = {
      title: 'Vị trí không chính xác',
      message: 'Không tìm được cửa hàng xung quanh vị trí hiện tại của bạn.',
      payload: position,
      showCoppy: true,
      onPressCoppy: () => copyText(`${position.latitude} , ${position.longitude}`),
    };
    const closeAndRetry = () => {
      close();
      retry();
    };
    dispatch(
      actions.appSetProps({
        showLoading: true,
        locationError: {
          ...(message ? { title: 'Chưa cập nhật được cửa hàng', message } : noStoreHere),
          buttons: [
            { text: 'Đóng', color: Colors.warm_grey, onPress: close, isBack: true },
            { text: 'Thử lại', onPress: closeAndRetry },
          ],
        },
      }),
    );
  };
}
