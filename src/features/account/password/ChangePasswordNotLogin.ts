import { digitalClient } from '@/data/rest/clients';
import { ServiceError } from '@/data/ServiceError';

interface PasswordChange {
  username: string;
  old_password: string;
  new_password: string;
}

/** Needs no sign-in, so a refusal is about what was typed and never about a session. */
export async function ChangePasswordNotLogin(variables: PasswordChange) {
  const { data } = await digitalClient.post({ query: '/change-pass-employee', variables });
  const { is_success, message } = (data ?? {}) as { is_success?: unknown; message?: string };
  if (Number(is_success) !== 1) throw new ServiceError(message);
}
