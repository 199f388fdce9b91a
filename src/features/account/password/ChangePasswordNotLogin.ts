import { ifLost } from '@/data/NoAnswerError';
import { PASSWORD_UNCLEAR } from '@/data/PASSWORD_UNCLEAR';
import { digitalClient } from '@/data/rest/clients';
import { answered } from '@/data/rest/restResult';
import { ServiceError } from '@/data/ServiceError';

interface PasswordChange {
  username: string;
  old_password: string;
  new_password: string;
}

/** Needs no sign-in, so a refusal is about what was typed and never about a session. */
export async function ChangePasswordNotLogin(variables: PasswordChange) {
  const { data } = await answered(digitalClient.post({ query: '/change-pass-employee', variables })).catch(
    ifLost(PASSWORD_UNCLEAR),
  );
  const { is_success, message } = (data ?? {}) as { is_success?: unknown; message?: string };
  if (Number(is_success) !== 1) throw new ServiceError(message);
}
