import { changePassword } from '@/data/calls/changePassword';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import { PasswordForm } from './PasswordForm';

export function ChangePasswordScreen() {
  const { goBack } = useRoute<'ChangePasswordScreen'>();
  const submit = useSubmit();
  const employeeId = useAppSelector((state) => state.user.employee_id) ?? '';

  const save = (current_password: string, new_password: string) =>
    submit({
      send: () => changePassword({ email_or_id: employeeId, current_password, new_password }),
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
