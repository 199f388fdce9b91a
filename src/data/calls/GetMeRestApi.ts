import { forSession } from '../forSession';
import { getMeClient } from '../rest/clients';
import { restResult, saysCode200 } from '../rest/restResult';

export interface CurrentUser {
  employee_id: string;
  position_code: string;
  permissions: string[];
}

/** Where there are no permissions, the service writes null. */
type ToldUser = Omit<CurrentUser, 'permissions'> & { permissions?: string[] | null };

/** The signed-in employee as the user service knows them. */
export async function GetMeRestApi(): Promise<CurrentUser | undefined> {
  const answer = getMeClient.get({ query: '/user-svc/api/v1/users/me' });
  const { record } = await restResult<ToldUser>(answer, saysCode200);
  return record && { ...record, permissions: record.permissions ?? [] };
}

/** The same, asked once a session: for lists that depend on who looks at them. */
export const findCurrentUser = forSession(GetMeRestApi);
