import { graphql } from 'relay-runtime';

import type { UpdatePassMutation } from '@/__generated__/UpdatePassMutation.graphql';
import { postOperation } from '@/data/graphql/postOperation';
import { ifLost } from '@/data/NoAnswerError';
import { PASSWORD_UNCLEAR } from '@/data/PASSWORD_UNCLEAR';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import { PasswordForm } from './PasswordForm';

/** The record store would keep both passwords, so this goes past it. */
const changePassword = postOperation<UpdatePassMutation>(graphql`
  mutation UpdatePassMutation($email_or_id: String!, $current_password: String!, $new_password: String!) {
    erpUserChangePassword(
      email_or_id: $email_or_id
      current_password: $current_password
      new_password: $new_password
    )
  }
`);

export function ChangePasswordScreen() {
  const { goBack } = useRoute<'ChangePasswordScreen'>();
  const submit = useSubmit();
  const employeeId = useAppSelector((state) => state.user.employee_id) ?? '';

  const save = (current_password: string, new_password: string) =>
    submit({
      send: () =>
        changePassword({ email_or_id: employeeId, current_password, new_password }).catch(
          ifLost(PASSWORD_UNCLEAR),
        ),
      notice: 'Cập nhật thành công',
      onSent: goBack,
    });

  return (
    <PasswordForm
      fields={['current', 'next', 'repeated']}
      onSave={({ current, next }) => void save(current, next)}
    />
  );
}
