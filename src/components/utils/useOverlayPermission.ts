import { askForDispalayOverOtherAppsPermission } from '@/platform/overlayPermission';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

/** Lets the system ask whether the app may draw over other apps, and keeps the answer. */
export function useOverlayPermission() {
  const dispatch = useAppDispatch();
  return async () => {
    const isEnabled = await askForDispalayOverOtherAppsPermission();
    dispatch(actions.saveEnableOverlay({ isEnabled }));
  };
}
