import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { ChangePasswordNotLogin } from './ChangePasswordNotLogin';
import { PasswordForm } from './PasswordForm';

/** For an employee who can't sign in before the password is changed. */
export function UpdatePassNotLoginScreen() {
  const { goBack } = useRoute<'UPDATE_PASS_NOT_LOGIN_SCREEN'>();
  const { tell } = useOverlay();
  const submit = useSubmit();

  const save = (username: string, old_password: string, new_password: string) =>
    submit({
      send: () => ChangePasswordNotLogin({ username, old_password, new_password }),
      onSent: () =>
        tell({
          message: 'Bạn đổi mật khẩu thành công, hãy chờ 1 phút rồi đăng nhập lại',
          onClose: goBack,
        }),
    });

  return (
    <PasswordForm
      fields={['employeeId', 'current', 'next', 'repeated']}
      onSave={({ employeeId, current, next }) => void save(employeeId, current, next)}
    />
  );
}
