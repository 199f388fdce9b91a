import { useStore } from 'react-redux';

import { getLocation, type Coordinates } from '@/data/location/getLocation';
import { isSame } from '@/data/once/isSame';
import { messageOf } from '@/data/ServiceError';
import { useOverlay } from '@/navigation/useOverlay';
import { keepIfRoom } from '@/platform/keepIfRoom';
import { storage } from '@/platform/storage';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import type { AppAction } from '@/store/hooks';
import { isSigningInAgain } from '@/store/nav/router';
import type { RootState } from '@/store/rootReducer';
import type { SignedInUser } from '@/store/user/userSlice';

import { AuthorizationCancelled } from './AuthorizationCancelled';
import { LoginApi, LoginAzureApi, type SignInAnswer } from './signInCalls';
import { SignInFailure } from './SignInFailure';

const fallback = 'Không thể lấy thông tin người dùng, vui lòng báo về IT';

const refused = () => new SignInFailure('Hiện đang xảy ra lỗi khi đăng nhập, vui lòng báo về IT');

function keepTokens(answer: SignInAnswer) {
  try {
    storage.set({
      token: answer.access_token ?? '',
      ecomerce_access_token: answer.ecomerce_access_token ?? '',
      ecomerce_refresh_token: answer.ecomerce_refresh_token ?? '',
      ecomerce_token_id: answer.ecomerce_token_id ?? '',
    });
  } catch {
    throw new SignInFailure('Xảy ra lỗi khi lưu thông tin người dùng');
  }
}

/** What signing in needs is loaded when somebody signs in, so that the form is there at once. */
async function getMe() {
  const { GetMeApi } = await import('@/data/calls/GetMeApi');
  const record = await GetMeApi(refused);
  if (!record) throw refused();
  return record;
}
const authorize = async () => (await import('./authorize')).authorize();
const forgetTokens = async () => (await import('@/data/forgetUser')).forgetUser();

/** The two ways into the app. Both begin with where the phone is, and end with the employee's record. */
export function useSignIn() {
  const { getState, dispatch } = useStore<RootState, AppAction>();
  const { busy, tellFailure, ask } = useOverlay();

  async function attempt(signIn: (position: Coordinates) => Promise<void>) {
    try {
      await busy(getLocation().then(signIn));
    } catch (error) {
      if (!(error instanceof AuthorizationCancelled)) tellFailure(error, { fallback });
    }
  }

  /** The employee is known to the services now; only the record is missing, and can be asked for again. */
  const enter = async (answer: SignInAnswer, way: SignedInUser): Promise<void> => {
    try {
      const record = await busy(getMe());
      dispatch(actions.saveUser({ ...answer, ...(record as SignedInUser), ...way }));
      keepIfRoom({ user: JSON.stringify(record) });
    } catch (error) {
      ask({
        title: 'Thông báo',
        message: messageOf(error, fallback),
        no: 'Đóng',
        yes: 'Thử lại',
        // Their own work, which lies below, keeps its photos.
        onNo: () => (isSigningInAgain(getState().nav) ? storage.remove('token') : void forgetTokens()),
        onYes: () => void enter(answer, way),
      });
    }
  };

  /** What an ended session has left open is there for its own employee alone. */
  function begin(answer: SignInAnswer) {
    const { nav, user } = getState();
    if (isSigningInAgain(nav) && !isSame(answer.employee?.employee_id, user.employee_id))
      dispatch(actions.removeUser());
    keepTokens(answer);
  }

  return {
    withEmployeeId: (employee_id: string, password: string) =>
      attempt(async (position) => {
        if (!employee_id || !password) throw new SignInFailure('Vui lòng nhập đầy đủ thông tin');
        const answer = await LoginApi({ employee_id, password }, position);
        begin(answer);
        await enter(answer, { username: employee_id, hasDirectorySession: false });
      }),

    withDirectory: () =>
      attempt(async (position) => {
        const directoryToken = await authorize();
        if (!directoryToken) return systemAlert('authorize return result null');
        const answer = await LoginAzureApi(directoryToken, position);
        if (!answer.access_token) return systemAlert('LoginAzureApi return response null');
        begin(answer);
        await enter(answer, { hasDirectorySession: true });
      }),
  };
}
