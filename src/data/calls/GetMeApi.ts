import { graphql } from 'relay-runtime';

import type { GetMeQuery } from '@/__generated__/GetMeQuery.graphql';

import { postOperation } from '../graphql/postOperation';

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

/**
 * The signed-in employee's whole record. An ended session raises its dialog, unless the caller
 * makes a failure of its own of it.
 */
export const GetMeApi = async (refused?: (status: 401 | 403) => Error) =>
  (await postOperation<GetMeQuery>(query, refused)({})).user;
