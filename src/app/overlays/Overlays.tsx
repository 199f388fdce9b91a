import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { SystemAlertHost } from '@/components/dialogs/SystemAlertHost';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { isOverlayRaised } from '@/store/app/isOverlayRaised';
import { useAppSelector, type AppAction } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

import { AlertModal } from './AlertModal';
import { HomeAlert } from './HomeAlert';
import { leaveRefused } from './leaveRefused';
import { LoadingOverlay } from './LoadingOverlay';

/** What lies above every screen: the loading overlay with its dialogs, and the system's alerts. */
export function Overlays() {
  const app = useAppSelector((state) => state.app);
  const { showLoading, error, locationError, toast } = app;
  const store = useStore<RootState, AppAction>();
  const { dispatch } = store;

  useEffect(() => {
    if (!toast) return;
    systemAlert(toast.message);
    // An Android may draw the app anew: what has been said isn't said again.
    dispatch(actions.appSetProps({ toast: null }));
  }, [toast, dispatch]);

  const closeError = () => dispatch(actions.appSetProps({ showLoading: false, error: null }));
  const closeLocationError = () => dispatch(actions.appSetProps({ showLoading: false, locationError: null }));

  return (
    <>
      <LoadingOverlay visible={isOverlayRaised(app)}>
        {showLoading && error ? (
          <AlertModal {...error} onRefused={(status) => leaveRefused(status, store)} onClose={closeError} />
        ) : null}
        {showLoading && locationError ? (
          <HomeAlert locationError={locationError} onClose={closeLocationError} />
        ) : null}
      </LoadingOverlay>
      <SystemAlertHost />
    </>
  );
}
