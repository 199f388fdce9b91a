import { graphql } from 'relay-runtime';

import type { GetMeQuery } from '@/__generated__/GetMeQuery.graphql';

import { isAuthStatus } from '../AlreadyShownError';
import { authFailure } from '../authFailure';
import { get, hasFailed, textOf } from '../graphql/graphqlFetch';
import { ServiceError } from '../ServiceError';

const query = graphql`
  query GetMeQuery {
    user {
      id
      db_id
      name
      remain_leave
      email
      employee_id
      avatar
      position
      api_token
      apiRoles
      queryPermissions
      mutationPermissions
      is_outsider
      phone
      identity_card
      address
      temp_address
      gender
      storeManagerStores {
        db_id
        code
      }
      areaSaleManagerStores {
        db_id
        code
      }
    }
  }
`;

/** The signed-in employee's whole record. */
export async function GetMeApi(): Promise<GetMeQuery['response']['user']> {
  const answer = await get({ query: textOf(query), variables: {} }).catch(() => undefined);
  if (isAuthStatus(answer?.status)) throw authFailure(answer.status);
  const result = await answer?.json().catch(() => undefined);
  if (!result || hasFailed(result)) throw new ServiceError(result?.errors?.[0]?.message, result?.errors);
  return result.data.user;
}
