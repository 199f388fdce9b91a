import { appVersion } from '@/platform/device';

import { createActionGroup, payload } from '../kit/createActionGroup';
import type { AlertPayload, ToastPayload } from './AlertPayload';

export interface AppState {
  showLoading: boolean;
  isConnected: boolean;
  versionOMS: string | null;
  versionDevice: string;
  error: AlertPayload | null;
  /** What `error` has come above, the newest first. */
  covered: readonly AlertPayload[];
  locationError: AlertPayload | null;
  toast: ToastPayload | null;
  isDeviceScaner: boolean;
  dataUnits?: unknown;
  /** The jobs that hold the loading overlay up, one id each: only its own job takes an id away. */
  busy: readonly number[];
}

export type OverlayRequest = Partial<Pick<AppState, 'showLoading' | 'error' | 'locationError' | 'toast'>> & {
  key?: 'state';
};

export const appGroup = createActionGroup('App', {
  appSetProps: ['APP_SET_PROPS', payload<OverlayRequest>],
  changeStateLoading: ['CHANGE_STATE_SPINNER_LOADING', payload<{ showLoading: boolean }>],
  changeStateNetwork: ['CHANGE_STATE_NETWORK', payload<{ isConnected: boolean }>],
  saveDataUnits: ['SAVE_DATA_UNITS', payload<{ data: unknown }>],
  updateCountStock: ['UPDATE_COUNT_STOCK', payload<{ data?: unknown }>],
  getVersionRequest: ['USER_GET_VERSION_REQUEST', payload<{ source: 'IOS' | 'Android' }>],
  getVersionSuccess: ['USER_GET_VERSION_SUCCESS', payload<{ data: string | null }>],
  getVersionFailure: ['USER_GET_VERSION_FAILURE', payload<{ data: string }>],
  checkScanDevice: ['CHECK_SCAN_DEVICE', payload<{ data: boolean }>],
  beginBusy: ['BEGIN_BUSY', payload<{ id: number }>],
  endBusy: ['END_BUSY', payload<{ id: number }>],
});

const initialState: AppState = {
  showLoading: false,
  isConnected: true,
  versionOMS: null,
  versionDevice: appVersion,
  error: null,
  covered: [],
  locationError: null,
  toast: null,
  isDeviceScaner: false,
  busy: [],
};

const isSessionDialog = (error: AlertPayload | null) =>
  error?.buttons?.some(({ status }) => status === 401 || status === 403) ?? false;

const isSaidAgain = (one: AlertPayload, other: AlertPayload) =>
  one.title === other.title && one.message === other.message;

/** An alert that comes above another one leaves it there: that is still to be read, or to be answered. */
function withAlert(state: AppState, { error }: OverlayRequest): Partial<AppState> {
  const { error: open, covered } = state;
  if (error && open && state.showLoading && !isSaidAgain(error, open)) return { covered: [open, ...covered] };
  const [next, ...others] = covered;
  return error === null && next ? { showLoading: true, error: next, covered: others } : {};
}

export const appReducer = appGroup.createSlice<AppState>(initialState, {
  APP_SET_PROPS: (state, { key, ...request }) => {
    if (key === 'state') {
      const { versionDevice, isDeviceScaner } = state;
      return { ...initialState, versionDevice, isDeviceScaner };
    }
    // An expired session or a missing permission stays on the screen until its own button is pressed.
    if (state.showLoading && isSessionDialog(state.error)) {
      return { ...state, ...request, showLoading: true, error: state.error };
    }
    const next = { ...state, ...request, ...withAlert(state, request) };
    // Of two alerts that are open, each has to be closed: the other one is still to be read.
    const hasOtherAlert =
      request.error === null ? next.locationError : request.locationError === null && next.error;
    return hasOtherAlert ? { ...next, showLoading: true } : next;
  },
  CHANGE_STATE_SPINNER_LOADING: (state, { showLoading }) =>
    isSessionDialog(state.error) ? state : { ...state, showLoading },
  CHANGE_STATE_NETWORK: (state, { isConnected }) => ({ ...state, isConnected }),
  SAVE_DATA_UNITS: (state, { data }) => ({ ...state, dataUnits: data }),
  USER_GET_VERSION_SUCCESS: (state, { data }) => ({ ...state, versionOMS: data }),
  CHECK_SCAN_DEVICE: (state, { data }) => ({ ...state, isDeviceScaner: data }),
  BEGIN_BUSY: (state, { id }) => ({ ...state, busy: [...state.busy, id] }),
  END_BUSY: (state, { id }) => ({ ...state, busy: state.busy.filter((job) => job !== id) }),
});
