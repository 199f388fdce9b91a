import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { ElevatedView } from '@/components/frame/ElevatedView';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Colors } from '@/config/theme/Colors';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';

import { PasswordInput } from './PasswordInput';

const inputs = {
  employeeId: { title: 'Mã nhân viên', autoComplete: 'username' },
  current: { title: 'Mật khẩu hiện tại', autoComplete: 'current-password' },
  next: { title: 'Mật khẩu mới', autoComplete: 'new-password' },
  repeated: { title: 'Xác nhận mật khẩu mới', autoComplete: 'new-password' },
} as const;

type Field = keyof typeof inputs;
type Texts = { [Name in Field]: string };

const nothing: Texts = { employeeId: '', current: '', next: '', repeated: '' };

interface Props {
  fields: readonly Field[];
  onSave: (texts: Texts) => void;
}

/** Takes the old password and the new one, and asks once more before it hands them on. */
export function PasswordForm({ fields, onSave }: Props) {
  const [texts, setTexts] = useState(nothing);
  const [errors, setErrors] = useState<Partial<Texts>>({});
  const { ask } = useOverlay();
  useConfirmLeave(fields.some((name) => texts[name]));

  function save() {
    Keyboard.dismiss();
    if (texts.next === texts.current) setErrors({ next: 'Mật khẩu mới giống mật khẩu hiện tại' });
    else if (texts.next !== texts.repeated) setErrors({ repeated: 'Mật khẩu mới không trùng nhau' });
    else
      ask({
        title: 'Xác nhận',
        message: 'Bạn chắc chắn muốn thay đổi mật khẩu hiện tại.',
        onYes: () => onSave(texts),
      });
  }

  return (
    <ScreenFrame title="Đổi mật khẩu">
      <ScrollBody contentContainerStyle={styles.page}>
        <ElevatedView elevation={5} style={styles.card}>
          {fields.map((name) => (
            <PasswordInput
              key={name}
              {...inputs[name]}
              isPass={name !== 'employeeId'}
              value={texts[name]}
              onChangeText={(text) => {
                setTexts((held) => ({ ...held, [name]: text }));
                setErrors({});
              }}
              error={errors[name]}
              onClear={() => {
                setTexts((held) => ({ ...held, [name]: '' }));
                setErrors({ ...errors, [name]: undefined });
              }}
            />
          ))}
          <Button text="Lưu thay đổi" disabled={fields.some((name) => !texts[name])} onPress={save} />
        </ElevatedView>
      </ScrollBody>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  card: { gap: 4, padding: 16, borderRadius: 10, backgroundColor: Colors.white },
});
