import { useOverlay } from '@/app/overlays/useOverlay';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { errorLocation } from '@/data/location/errorLocation';
import { getLocation } from '@/data/location/getLocation';
import { LocationFailure } from '@/platform/LocationFailure';
import { storage } from '@/platform/storage';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { LoginApi, type SignInAnswer } from './signInCalls';

export function useSignIn() {
  const dispatch = useAppDispatch();
  const { busy, tell } = useOverlay();

  async function enter(answer: SignInAnswer, username: string) {
    storage.set({
      token: answer.access_token ?? '',
      ecomerce_access_token: answer.ecomerce_access_token ?? '',
      ecomerce_refresh_token: answer.ecomerce_refresh_token ?? '',
      ecomerce_token_id: answer.ecomerce_token_id ?? '',
    });
    const record = await GetMeApi();
    dispatch(actions.saveUser({ ...answer, ...record, username } as Parameters<typeof actions.saveUser>[0]));
    storage.set({ user: JSON.stringify(record) });
  }

  async function withEmployeeId(employee_id: string, password: string) {
    const position = await getLocation();
    await enter(await LoginApi({ employee_id, password }, position), employee_id);
  }

  return {
    withEmployeeId: (employee_id: string, password: string) =>
      busy(withEmployeeId(employee_id, password)).catch((error: unknown) =>
        tell(error instanceof LocationFailure ? errorLocation(error) : { message: (error as Error).message }),
      ),
  };
}
