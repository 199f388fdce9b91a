import { graphql } from 'relay-runtime';

import type { UpdatePassMutation } from '@/__generated__/UpdatePassMutation.graphql';

import { postOperation } from '../graphql/postOperation';
import { ifLost, NoAnswerError } from '../NoAnswerError';
import { hasRun } from '../once/hasRun';
import { PASSWORD_UNCLEAR } from '../PASSWORD_UNCLEAR';

/** The record store would keep both passwords, so this goes past it. */
const update = postOperation<UpdatePassMutation>(graphql`
  mutation UpdatePassMutation($email_or_id: String!, $current_password: String!, $new_password: String!) {
    erpUserChangePassword(
      email_or_id: $email_or_id
      current_password: $current_password
      new_password: $new_password
    )
  }
`);

export async function changePassword(passwords: UpdatePassMutation['variables']) {
  const answer = await update(passwords).catch(ifLost(PASSWORD_UNCLEAR));
  if (!hasRun(answer)) throw new NoAnswerError(PASSWORD_UNCLEAR);
  return answer;
}
