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

const getMe = postOperation<GetMeQuery>(query);

/** The signed-in employee's whole record. */
export const GetMeApi = async () => (await getMe({})).user;
