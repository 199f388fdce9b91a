import { isAuthStatus } from '@/data/AlreadyShownError';
import { gatewayClient } from '@/data/rest/clients';
import type { RestAnswer } from '@/data/rest/createRestClient';
import { os } from '@/platform/os';
import type { Coordinates } from '@/data/location/getLocation';

export interface SignInAnswer {
  access_token?: string;
  ecomerce_access_token?: string;
  ecomerce_refresh_token?: string;
  ecomerce_token_id?: string;
  employee?: { employee_id?: string; email?: string };
}

/** The gateway let nobody in. Without a message it did not say why. */
export class SignInFailure extends Error {
  constructor(message = '') {
    super(message);
    this.name = 'SignInFailure';
  }
}

/** A refusal here concerns what was typed, not a session: there is none yet. */
async function signInAnswer(call: Promise<RestAnswer>): Promise<SignInAnswer> {
  const { status, data } = await call;
  if (isAuthStatus(status)) throw new SignInFailure('Tài khoản hoặc mật khẩu không chính xác');
  const body = (typeof data === 'object' && data ? data : {}) as { data?: SignInAnswer; error?: string };
  if (!body.data) throw new SignInFailure(body.error);
  return body.data;
}

const whereAndWhat = ({ latitude, longitude }: Coordinates) => ({
  lat: latitude,
  long: longitude,
  source: os,
});

interface Credentials {
  employee_id: string;
  password: string;
}

/** Signs in with employee ID and password. */
export const LoginApi = (credentials: Credentials, position: Coordinates) =>
  signInAnswer(
    gatewayClient.post({ query: '/users/login', variables: { ...credentials, ...whereAndWhat(position) } }),
  );
