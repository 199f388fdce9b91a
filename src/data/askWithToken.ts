import { storage } from '@/platform/storage';

import { currentSession } from './authFailure';
import type { ServiceAnswer } from './callService';

/**
 * Asks with the employee's token. An answer belongs to the token that it was asked with: who has signed in again
 * meanwhile has another one, and an ended session (401), in which nothing was done, is no news about the new one.
 */
export async function askWithToken(ask: (token: string) => Promise<ServiceAnswer>): Promise<ServiceAnswer> {
  const session = currentSession();
  const token = storage.get('token') ?? '';
  const answer = await ask(token);
  const hasNewToken = session === currentSession() && (storage.get('token') ?? token) !== token;
  return answer.status === 401 && hasNewToken ? askWithToken(ask) : answer;
}
