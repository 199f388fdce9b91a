import { forSession } from '../forSession';
import { getMeClient } from '../rest/clients';
import { restResult, saysCode200 } from '../rest/restResult';

export interface CurrentUser {
  employee_id: string;
  position_code: string;
  permissions: string[];
}

/** The signed-in employee as the user service knows them. */
export async function GetMeRestApi(): Promise<CurrentUser | undefined> {
  const answer = getMeClient.get({ query: '/user-svc/api/v1/users/me' });
  return (await restResult<CurrentUser>(answer, saysCode200)).record;
}

/** The same, asked once a session: for lists that depend on who looks at them. */
export const findCurrentUser = forSession(GetMeRestApi);
