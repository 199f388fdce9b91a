import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';

import { Entrance } from './Entrance';
import { EntranceButton } from './EntranceButton';
import { EntranceField } from './EntranceField';
import { EntranceLink } from './EntranceLink';

/** Accounts come from IT: the form sends nothing and leads there. */
export function RegisterScreen() {
  const { goBack } = useRoute<'RegisterScreen'>();
  const { tell } = useOverlay();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const passwordField = useRef<TextInput>(null);
  const repeatedField = useRef<TextInput>(null);

  function register() {
    Keyboard.dismiss();
    tell({
      message:
        username && password && repeated
          ? 'mã nhân viên đã được đăng ký hoặc không hợp lệ vui lòng liên hệ IT support'
          : 'Vui lòng nhập đầy đủ thông tin',
    });
  }

  return (
    <Entrance footer={<EntranceLink text="Nếu bạn đã có tài khoản" link="Đăng Nhập" onPress={goBack} />}>
      <EntranceField
        label="MÃ NHÂN VIÊN"
        materialIcon="account-outline"
        value={username}
        onChangeText={setUsername}
        next={passwordField}
      />
      <EntranceField
        ref={passwordField}
        label="MẬT KHẨU"
        materialIcon="lock-outline"
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        next={repeatedField}
      />
      <EntranceField
        ref={repeatedField}
        label="NHẬP LẠI MẬT KHẨU"
        materialIcon="lock-check-outline"
        value={repeated}
        onChangeText={setRepeated}
        secureTextEntry
        onDone={register}
      />
      <EntranceButton text="ĐĂNG KÝ" onPress={register} />
    </Entrance>
  );
}
