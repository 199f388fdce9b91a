import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { isTestBackend, PRIVACY_POLICY_URL } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Entrance } from './Entrance';
import { EntranceButton } from './EntranceButton';
import { EntranceField } from './EntranceField';
import { EntranceLink } from './EntranceLink';
import { useSignIn } from './useSignIn';

export function LoginScreen() {
  const lastUsername = useAppSelector((state) => state.user.username);
  const [username, setUsername] = useState(lastUsername);
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);
  const dispatch = useAppDispatch();
  const { withEmployeeId, withDirectory } = useSignIn();

  function submit() {
    Keyboard.dismiss();
    void withEmployeeId(username, password);
  }

  return (
    <Entrance
      footer={
        <>
          <EntranceLink
            text="Nếu bạn chưa có tài khoản hãy"
            link="Đăng Ký"
            onPress={() => dispatch(actions.navRegisterScreen())}
          />
          <EntranceLink
            link="Privacy Policy (Chính sách bảo mật)"
            onPress={() => openAddress(PRIVACY_POLICY_URL)}
          />
        </>
      }
    >
      {isTestBackend ? (
        <>
          <EntranceField
            label="MÃ NHÂN VIÊN"
            materialIcon="account-outline"
            value={username}
            onChangeText={setUsername}
            autoComplete="username"
            next={passwordField}
          />
          <EntranceField
            ref={passwordField}
            label="MẬT KHẨU"
            materialIcon="lock-outline"
            value={password}
            onChangeText={setPassword}
            secureTextEntry
            canShow={false}
            autoComplete="current-password"
            onDone={submit}
          />
          <EntranceButton text="ĐĂNG NHẬP" onPress={submit} />
        </>
      ) : null}
      <EntranceButton text="ĐĂNG NHẬP BẰNG ĐỊA CHỈ EMAIL" onPress={() => void withDirectory()} />
    </Entrance>
  );
}
