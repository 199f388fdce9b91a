import { graphql } from 'relay-runtime';

import type { UpdatePassMutation } from '@/__generated__/UpdatePassMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { ifLost } from '@/data/NoAnswerError';
import { PASSWORD_UNCLEAR } from '@/data/PASSWORD_UNCLEAR';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import { PasswordForm } from './PasswordForm';

const mutation = graphql`
  mutation UpdatePassMutation($email_or_id: String!, $current_password: String!, $new_password: String!) {
    erpUserChangePassword(
      email_or_id: $email_or_id
      current_password: $current_password
      new_password: $new_password
    )
  }
`;

export function ChangePasswordScreen() {
  const { goBack } = useRoute<'ChangePasswordScreen'>();
  const submit = useSubmit();
  const employeeId = useAppSelector((state) => state.user.employee_id) ?? '';

  const save = (current_password: string, new_password: string) =>
    submit({
      send: () =>
        runOperation<UpdatePassMutation>(mutation, {
          email_or_id: employeeId,
          current_password,
          new_password,
        }).catch(ifLost(PASSWORD_UNCLEAR)),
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
