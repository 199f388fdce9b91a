import { useState } from 'react';
import { Pressable, ScrollView, Text, TextInput } from 'react-native';

import { useAppSelector } from '@/store/hooks';

import { useSignIn } from './useSignIn';

export function LoginScreen() {
  const [username, setUsername] = useState(useAppSelector((state) => state.user.username));
  const [password, setPassword] = useState('');
  const signIn = useSignIn();
  const submit = () => void signIn.withEmployeeId(username, password);

  return (
    <ScrollView>
      <Text>MÃ NHÂN VIÊN</Text>
      <TextInput aria-label="Mã nhân viên" value={username} onChangeText={setUsername} />
      <Text>MẬT KHẨU</Text>
      <TextInput
        aria-label="Mật khẩu"
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        onSubmitEditing={submit}
      />
      <Pressable role="button" onPress={submit}>
        <Text>ĐĂNG NHẬP</Text>
      </Pressable>
      <Pressable role="button" onPress={() => void signIn.withDirectory()}>
        <Text>ĐĂNG NHẬP BẰNG ĐỊA CHỈ EMAIL</Text>
      </Pressable>
    </ScrollView>
  );
}
