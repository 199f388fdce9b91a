import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { AnswerCard } from '@/components/dialogs/AnswerCard';
import { Colors } from '@/config/theme/Colors';
import { isAuthStatus } from '@/data/AlreadyShownError';
import { useBackPress } from '@/navigation/useBackPress';
import type { AlertButton, AlertPayload } from '@/store/app/AlertPayload';

interface Props extends Omit<AlertPayload, 'payload'> {
  /** Makes a button's `status` work. */
  onRefused?: (status: 401 | 403) => void;
  /** What the button does that stands there when the alert brings none. */
  onClose: () => void;
  children?: ReactNode;
}

export function AlertModal({
  title = 'Thông báo',
  message = 'App đang có lỗi, bạn vui lòng thử lại lần sau',
  buttons,
  showCoppy = false,
  onPressCoppy,
  onRefused,
  onClose,
  children,
}: Props) {
  const press = ({ status, onPress }: AlertButton) => {
    if (onRefused && isAuthStatus(status)) onRefused(status);
    else onPress?.();
  };
  const answers: readonly AlertButton[] = buttons?.length ? buttons : [{ text: 'Đồng ý', onPress: onClose }];

  useBackPress(() => {
    const harmless = answers.find(({ isBack }) => isBack) ?? (answers.length === 1 ? answers[0] : undefined);
    // The end of a session is answered by its own button alone.
    if (harmless && !harmless.status) press(harmless);
  }, 'dialog');

  return (
    <AnswerCard
      title={title}
      message={message}
      answers={answers.map((button) => ({ ...button, onPress: () => press(button) }))}
    >
      {children}
      {showCoppy ? (
        <View style={styles.copy}>
          <IconButton
            materialIcon="content-copy"
            label="Sao chép"
            size={30}
            color={Colors.warm_grey}
            onPress={onPressCoppy}
          />
        </View>
      ) : null}
    </AnswerCard>
  );
}

const styles = StyleSheet.create({ copy: { position: 'absolute', top: 4, right: 0 } });
