import type { SagaIterator } from 'redux-saga';
import { call, getContext, put, race, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { appVersionQuery } from '@/__generated__/appVersionQuery.graphql';
import type { erpUserEmailVerifyQuery } from '@/__generated__/erpUserEmailVerifyQuery.graphql';
import type { getStoreQuery } from '@/__generated__/getStoreQuery.graphql';
import type { updateUserNotificationTokenMutation } from '@/__generated__/updateUserNotificationTokenMutation.graphql';
import { storage } from '@/platform/storage';
import { actions, types } from '@/store/actions';
import type { AppDispatch } from '@/store/hooks';
import type { ActionRecord } from '@/store/kit/createSliceKit';
import { isSigningInAgain, type NavigationState } from '@/store/nav/router';
import type { RootState } from '@/store/rootReducer';
import type { StoreRecord } from '@/store/user/Employee';
import type { SignedInUser, StoreLookup } from '@/store/user/userSlice';

import { isAlreadyShown } from '../AlreadyShownError';
import { changePassword } from '../calls/changePassword';
import { forgetUser } from '../forgetUser';
import { postOperation } from '../graphql/postOperation';
import { messageOf, ServiceError } from '../ServiceError';
import { loadCutOff } from '../useCutOff';
import { serve } from './serve';

const putTokenDevice = postOperation<updateUserNotificationTokenMutation>(graphql`
  mutation updateUserNotificationTokenMutation(
    $device_token: String!
    $action: UpdateNotificationTokenActionEnum
    $source: OrderSourceEnum
  ) {
    updateUserNotificationToken(device_token: $device_token, action: $action, source: $source)
  }
`);

const erpUserEmailVerify = postOperation<erpUserEmailVerifyQuery>(graphql`
  query erpUserEmailVerifyQuery {
    erpUserEmailVerify {
      db_id
      email
      verified
    }
  }
`);

const getVersion = postOperation<appVersionQuery>(graphql`
  query appVersionQuery($source: OrderSourceEnum!) {
    appVersion(app: Employee, source: $source)
  }
`);

const getStore = postOperation<getStoreQuery>(graphql`
  query getStoreQuery($latitude: Float, $longitude: Float) {
    store(latitude: $latitude, longitude: $longitude, app: Employee) {
      ...StoreFields @relay(mask: false)
    }
  }
`);

async function findStores({ latitude, longitude }: StoreLookup): Promise<StoreRecord[]> {
  const { store } = await getStore({ latitude, longitude });
  if (!store) throw new ServiceError();
  return store.filter((found) => found != null) as StoreRecord[];
}

function* signOut(): SagaIterator<void> {
  yield call(forgetUser);
  yield put(actions.appSetProps({ key: 'state' }));
  yield put(actions.navLogIn());
}

function* returnHome(): SagaIterator<void> {
  yield put(actions.appSetProps({ key: 'state' }));
  yield put(actions.navMain());
}

/** The jobs of the screens count from 1. */
const ENTERING = { id: 0 };

/** The main screen opens whatever the check says of the address, but only once the check has answered. */
function* enter({ payload: user }: ActionRecord<SignedInUser>): SagaIterator<void> {
  yield put(actions.appSetProps({ showLoading: false }));
  yield put(actions.beginBusy(ENTERING));
  try {
    const { signOut } = (yield race({
      check: call(erpUserEmailVerify, {}),
      signOut: take(types.REMOVE_USER),
    })) as { signOut?: ActionRecord };
    if (signOut) return;
    yield put(actions.navMain());
    yield call(loadCutOff);
  } catch (error) {
    const isAgain = isSigningInAgain((yield select(({ nav }: RootState) => nav)) as NavigationState);
    const isRefused = isAlreadyShown(error);
    // Who is signing in again has seen no dialog of it.
    if (isRefused && !isAgain) return;
    const dispatch = (yield getContext('dispatch')) as AppDispatch;
    const close = () => dispatch(actions.appSetProps({ showLoading: false, error: null }));
    const retry = () => {
      close();
      dispatch(actions.saveUser(user));
    };
    const giveUp = () => {
      close();
      // The form shows, so whoever signs in next must not find this employee signed in. What lies below is still theirs.
      if (isAgain) storage.remove('token');
      else dispatch(actions.removeUser());
    };
    yield put(
      actions.appSetProps({
        showLoading: true,
        error: {
          title: 'Chưa vào được ứng dụng',
          message: isRefused ? error.message : messageOf(error),
          buttons: [
            { text: 'Đóng', onPress: giveUp, isBack: true },
            { text: 'Thử lại', onPress: retry },
          ],
        },
      }),
    );
  } finally {
    yield put(actions.endBusy(ENTERING));
  }
}

/** These two lists filter by what the employee has just cleared. */
function* refreshFilteredLists(): SagaIterator<void> {
  yield put(actions.refreshDataHandle());
  yield put(actions.qaqcGetHistoryRefreshing());
}

const endLoading = () => actions.userresetStateByKey({ isLoading: false });

/** No screen sends the requests to log out, for the version or for another password: screens ask by themselves. */
export const userWorkers = [
  takeLatest(types.REMOVE_USER, signOut),
  takeLatest(types.NAV_HOME_NOT_HAVE_PERMISSION, returnHome),
  takeLatest(types.SAVE_USER, enter),
  takeLatest(
    types.USER_LOGOUT_REQUEST,
    serve({
      call: putTokenDevice,
      success: () => actions.removeUser(),
      failure: (data) => actions.logoutFailure({ data }),
    }),
  ),
  takeLatest(
    types.USER_GET_STORE_REQUEST,
    serve({
      call: findStores,
      success: (stores, { canChooseStoreInHome }) =>
        stores.length > 1
          ? actions.getStoreSuccess({ data: stores, error: { hasError: false }, canChooseStoreInHome })
          : actions.userSelectStore({
              data: stores[0],
              error: { hasError: stores.length === 0 },
              canChooseStoreInHome,
            }),
      failure: (data) => actions.getStoreFailure({ data }),
      denied: endLoading,
    }),
  ),
  takeLatest(
    types.USER_GET_VERSION_REQUEST,
    serve({
      call: getVersion,
      success: ({ appVersion }) => actions.getVersionSuccess({ data: appVersion ?? null }),
      failure: (data) => actions.getVersionFailure({ data }),
    }),
  ),
  takeLatest(
    types.USER_CHANGEPASS_REQUEST,
    serve({
      call: changePassword,
      success: ({ erpUserChangePassword: data }) => actions.changePassSuccess({ data }),
      failure: (data) => actions.changePassFailure({ data }),
      denied: endLoading,
    }),
  ),
  takeEvery(types.USER_DEL_DATA_FILTER, refreshFilteredLists),
];
