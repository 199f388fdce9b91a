import { graphql } from 'relay-runtime';

import type { GetMeQuery } from '@/__generated__/GetMeQuery.graphql';

import { postOperation } from '../graphql/postOperation';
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

/** Sign-in asks this before there is a session that could end: it has words of its own for a refusal. */
const getMe = postOperation<GetMeQuery>(
  query,
  () => new ServiceError('Hiện đang xảy ra lỗi khi đăng nhập, vui lòng báo về IT'),
);

/** The whole record of the employee whose token was just stored. */
export async function GetMeApi() {
  const { user } = await getMe({});
  if (!user) throw new ServiceError();
  return user;
}
