import { useRealStore } from '@/components/stores/useRealStore';
import { showAlert } from '@/components/utils/alerts';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { messageOf } from '@/data/ServiceError';
import { sharedQueries } from '@/data/sharedQueries';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { NO_STORE } from '../shared/NO_STORE';

/** Hands the totes that the store has scanned out to a driver: first his plate is read, then they are shown. */
export function useReturnTotes() {
  const store_code = useRealStore()?.code;
  const { ask, busy, tell } = useOverlay();
  const whenOnTop = useWhenOnTop();
  const dispatch = useAppDispatch();

  async function open(store_code: string, driverCode: string) {
    const { storeTotesScanedQuery: held } = await busy(sharedQueries.storeTotesScanedQuery({ store_code }));
    if (!held?.totes?.length) return void showAlert(undefined, 'Hiện chưa có tote nào đê trả');
    const data = { data: { ...held, type_view: 'scan_out' }, driverCode };
    whenOnTop(() => dispatch(actions.navChangeScreen({ screenName: 'TOTE_INFO', data })));
  }

  const show = (store_code: string, driverCode: string): Promise<void> =>
    open(store_code, driverCode).catch((error: unknown) => {
      if (isAlreadyShown(error)) return;
      ask({
        message: messageOf(error),
        yes: 'Thử lại',
        no: 'Đóng',
        onYes: () => void show(store_code, driverCode),
      });
    });

  return () =>
    store_code
      ? dispatch(
          actions.navChangeScreen({
            screenName: 'SCAN_DRIVER_CODE_SCREEN',
            storeTotesScaned: (plate: string) => void show(store_code, plate),
          }),
        )
      : tell(NO_STORE);
}
