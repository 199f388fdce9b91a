import {
  AuthRequest,
  exchangeCodeAsync,
  fetchDiscoveryAsync,
  Prompt,
  ResponseError,
} from 'expo-auth-session';

import { OutLookConstants } from '@/config/settings';
import { withinLimit } from '@/data/callService';
import { returnAddress } from '@/data/directory/returnAddress';
import { NoAnswerError } from '@/data/NoAnswerError';
import { openSignInPage } from '@/platform/openSignInPage';

import { AuthorizationCancelled } from './AuthorizationCancelled';
import { SignInFailure } from './SignInFailure';

const { issuer, clientId, scope } = OutLookConstants;

/** What is no answer of the directory, is none. */
const answerTo = <Answer>(call: Promise<Answer>) =>
  withinLimit(call).catch((error: unknown) => {
    throw error instanceof ResponseError ? error : new NoAnswerError();
  });

async function askDirectory() {
  const redirectUri = returnAddress();
  const discovery = await answerTo(fetchDiscoveryAsync(issuer));
  if (!discovery.authorizationEndpoint) throw new Error('The directory names no page to sign in at');
  // Handsets are shared, and their browser may still know the last employee: each time the password is asked for.
  const request = new AuthRequest({ clientId, redirectUri, scopes: [scope], prompt: Prompt.Login });

  const address = await openSignInPage(await request.makeAuthUrlAsync(discovery), redirectUri);
  if (!address) throw new AuthorizationCancelled();
  const result = request.parseReturnUrl(address);
  if (result.type === 'error') throw result.error ?? new Error();
  if (result.type !== 'success') return undefined;

  const proof = {
    code: result.params.code ?? '',
    extraParams: { code_verifier: request.codeVerifier ?? '' },
  };
  return (await answerTo(exchangeCodeAsync({ clientId, redirectUri, ...proof }, discovery))).accessToken;
}

/** Lets the employee sign in at the company directory, and gives the directory's token for them. */
export async function authorize() {
  try {
    return await askDirectory();
  } catch (error) {
    if (error instanceof NoAnswerError) throw error;
    const { code, message } = error as Partial<ResponseError>;
    const isRefused = code === 'access_denied' || code === 'authentication_failed';
    if (error instanceof AuthorizationCancelled || isRefused) throw new AuthorizationCancelled();
    throw new SignInFailure((code && message) || 'Đăng nhập Azure bị lỗi');
  }
}
