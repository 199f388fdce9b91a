import { createActionGroup, payload } from '../kit/createActionGroup';
import type { Employee, StoreRecord } from './Employee';
import { NO_FILTER, savedFilter, type ListFilters } from './ticketFilter';

export interface CouchDBUserContext {
  username: string | null;
  roles: string[] | null;
  token: string | null;
  host: string | null;
  port: number | null;
}

export type UserState = Partial<Employee> &
  ListFilters & {
    token?: string;
    deviceToken?: string;
    apiRoles: string[];
    isLoading: boolean;
    modeDev: boolean;
    storeArrForSelectInHome: StoreRecord[];
    canChooseStoreInHome: boolean;
    errorChangePass: { hasError: boolean; message?: string } | null;
    username: string;
    /** Signed in at the company directory, whose own session is to be ended too. */
    hasDirectorySession: boolean;
    /** How the last search for the employee's store ended. Only one that failed has a message. */
    errorGetStore: { hasError: boolean; message?: string } | false | null;
    couchDBUserContext: CouchDBUserContext;
    store: StoreRecord | null;
  };

export interface StoreLookup {
  latitude: number;
  longitude: number;
  canChooseStoreInHome?: boolean;
}

interface StoreFound<Data> {
  data: Data;
  error?: { hasError: boolean };
  canChooseStoreInHome?: boolean;
}

export type SignedInUser = Partial<Employee> & {
  access_token?: string;
  username?: string;
  hasDirectorySession?: boolean;
};

export const userGroup = createActionGroup('User', {
  removeUser: ['REMOVE_USER'],
  saveUser: ['SAVE_USER', payload<SignedInUser>],
  saveCouchDbUser: ['SAVE_COUCH_DB_USER', payload<CouchDBUserContext>],
  updateAvatar: ['UPDATE_AVATAR', payload<{ avatar: string | null }>],
  checkInSuccess: ['CHECKIN_SUCCESS', payload<{ data?: unknown }>],
  getLocationSuccess: ['GET_LOCATION_SUCCESS', payload<{ data?: unknown }>],
  userresetStateByKey: ['USER_RESET_STATE_BY_KEY', payload<Partial<UserState> & { key?: string }>],
  saveDataFilter: ['USER_SAVE_DATA_FILTER', payload<Partial<ListFilters> & { isFilter?: boolean }>],
  delDataFilter: ['USER_DEL_DATA_FILTER'],
  logoutRequest: [
    'USER_LOGOUT_REQUEST',
    payload<{ device_token: string; action?: 'login' | 'logout'; source?: 'IOS' | 'Android' }>,
  ],
  logoutFailure: ['USER_LOGOUT_FAILURE', payload<{ data: string }>],
  logoutSucess: ['USER_LOGOUT_SUCCESS', payload<{ data?: unknown }>],
  getStoreRequest: ['USER_GET_STORE_REQUEST', payload<StoreLookup>],
  getStoreSuccess: ['USER_GET_STORE_SUCCESS', payload<StoreFound<StoreRecord[]>>],
  getStoreFailure: ['USER_GET_STORE_FAILURE', payload<{ data: string }>],
  changePassRequest: [
    'USER_CHANGEPASS_REQUEST',
    payload<{ email_or_id: string; current_password: string; new_password: string }>,
  ],
  changePassSuccess: ['USER_CHANGEPASS_SUCCESS', payload<{ data?: unknown }>],
  changePassFailure: ['USER_CHANGEPASS_FAILURE', payload<{ data: string }>],
  delDataFilterWh: ['USER_DEL_DATA_FILTER_WH'],
  delDataFilterHotline: ['USER_DEL_DATA_FILTER_HOTLINE'],
  delDataFilterReportOOS: ['USER_DEL_DATA_FILTER_REPORT_OOS'],
  delDataFilterCS: ['USER_DEL_DATA_FILTER_CS'],
  navHomeWhenNotHavePermission: ['NAV_HOME_NOT_HAVE_PERMISSION'],
  userSelectStore: ['USER_SELECT_STORE', payload<StoreFound<StoreRecord | undefined>>],
});

const noFilters = {
  ...savedFilter('maintenance', NO_FILTER),
  ...savedFilter('warehouse', NO_FILTER),
  ...savedFilter('hotline', NO_FILTER),
  ...savedFilter('outOfStock', NO_FILTER),
  ...savedFilter('customerService', NO_FILTER),
} as ListFilters;

const initialState: UserState = {
  token: undefined,
  deviceToken: undefined,
  ...noFilters,
  apiRoles: [],
  isLoading: false,
  modeDev: false,
  storeArrForSelectInHome: [],
  canChooseStoreInHome: false,
  errorChangePass: null,
  username: '',
  hasDirectorySession: false,
  errorGetStore: null,
  couchDBUserContext: { username: null, roles: null, token: null, host: null, port: null },
  store: null,
};

/** What must not outlive a sign-out, though the rest of the employee's record, their name and e-mail, does. */
const noSecrets = {
  access_token: undefined,
  api_token: undefined,
  ecomerce_access_token: undefined,
  ecomerce_refresh_token: undefined,
  ecomerce_token_id: undefined,
  phone: undefined,
  identity_card: undefined,
  address: undefined,
  temp_address: undefined,
  gender: undefined,
  remain_leave: undefined,
};

export const userReducer = userGroup.createSlice<UserState>(initialState, {
  USER_RESET_STATE_BY_KEY: (state, payload) =>
    payload.key === 'state' ? initialState : { ...state, ...payload },
  REMOVE_USER: (state) => ({
    ...state,
    ...noSecrets,
    ...initialState,
    storeSelected: state.storeSelected,
    modeDev: state.modeDev,
    username: state.username,
  }),
  SAVE_USER: (state, user) => ({ ...state, token: user.access_token, ...user }),
  UPDATE_AVATAR: (state, { avatar }) => ({ ...state, avatar }),
  USER_SAVE_DATA_FILTER: (state, filters) => ({ ...state, ...filters }),
  USER_DEL_DATA_FILTER: (state) => ({ ...state, ...savedFilter('maintenance', NO_FILTER) }),
  USER_DEL_DATA_FILTER_WH: (state) => ({ ...state, ...savedFilter('warehouse', NO_FILTER) }),
  USER_DEL_DATA_FILTER_HOTLINE: (state) => ({ ...state, ...savedFilter('hotline', NO_FILTER) }),
  USER_DEL_DATA_FILTER_REPORT_OOS: (state) => ({ ...state, ...savedFilter('outOfStock', NO_FILTER) }),
  USER_DEL_DATA_FILTER_CS: (state) => ({ ...state, ...savedFilter('customerService', NO_FILTER) }),
  USER_GET_STORE_REQUEST: (state) => ({
    ...state,
    isLoading: true,
    errorGetStore: false,
    canChooseStoreInHome: false,
  }),
  USER_GET_STORE_SUCCESS: (state, { data, error, canChooseStoreInHome }) => ({
    ...state,
    isLoading: false,
    storeArrForSelectInHome: data,
    canChooseStoreInHome: canChooseStoreInHome ?? true,
    errorGetStore: error ?? null,
  }),
  USER_SELECT_STORE: (state, { data, error, canChooseStoreInHome }) => ({
    ...state,
    isLoading: false,
    store: data ?? null,
    errorGetStore: error ?? null,
    canChooseStoreInHome: canChooseStoreInHome ?? false,
    storeSelected: data && state.storeSelected.length === 0 ? [data] : state.storeSelected,
  }),
  // A lookup that failed says nothing about where the employee stands: the store stays.
  USER_GET_STORE_FAILURE: (state, { data: message }) => ({
    ...state,
    isLoading: false,
    errorGetStore: { hasError: true, message },
  }),
  USER_CHANGEPASS_REQUEST: (state) => ({ ...state, isLoading: true, errorChangePass: null }),
  USER_CHANGEPASS_SUCCESS: (state) => ({
    ...state,
    isLoading: false,
    errorChangePass: { hasError: false },
  }),
  USER_CHANGEPASS_FAILURE: (state, { data }) => ({
    ...state,
    isLoading: false,
    errorChangePass: { hasError: true, message: data },
  }),
  SAVE_COUCH_DB_USER: (state, { username, roles, token, host, port }) => ({
    ...state,
    couchDBUserContext: { username, roles, token, host, port },
  }),
});
