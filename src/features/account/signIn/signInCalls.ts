import { isAuthStatus } from '@/data/AlreadyShownError';
import type { Coordinates } from '@/data/location/getLocation';
import { gatewayClient } from '@/data/rest/clients';
import { answered } from '@/data/rest/restResult';
import { os } from '@/platform/os';

import { SignInFailure } from './SignInFailure';

export interface SignInAnswer {
  access_token?: string;
  ecomerce_access_token?: string;
  ecomerce_refresh_token?: string;
  ecomerce_token_id?: string;
  employee?: { employee_id?: string; email?: string };
}

interface SignInBody extends Record<string, string | number> {
  lat: number;
  long: number;
  source: typeof os;
}

/** A refusal is no ended session here: what the employee gave is wrong, and there is no session yet. */
async function signIn(path: string, variables: SignInBody, unexplained: string): Promise<SignInAnswer> {
  const { status, data } = await answered(gatewayClient.post({ query: path, variables }));
  if (isAuthStatus(status)) throw new SignInFailure('Tài khoản hoặc mật khẩu không chính xác');
  const body = (typeof data === 'object' && data ? data : {}) as { data?: SignInAnswer; error?: string };
  if (!body.data) throw new SignInFailure(body.error || unexplained);
  return body.data;
}

const from = ({ latitude, longitude }: Coordinates): SignInBody => ({
  lat: latitude,
  long: longitude,
  source: os,
});

export const LoginApi = (credentials: { employee_id: string; password: string }, position: Coordinates) =>
  signIn(
    '/users/login',
    { ...credentials, ...from(position) },
    'App đang có lỗi, bạn vui lòng thử lại lần sau',
  );

/** Signs in with what the company directory gave for the employee. */
export const LoginAzureApi = (directoryToken: string, position: Coordinates) =>
  signIn(
    '/users/azure-login',
    { social_source: 2, grant_type: 'access_token', code: directoryToken, ...from(position) },
    'Đăng nhập Azure bị lỗi',
  );
