import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { AnswerCard } from '@/components/dialogs/AnswerCard';
import { Colors } from '@/config/theme/Colors';
import { useBackPress } from '@/navigation/useBackPress';
import { actions } from '@/store/actions';
import type { AlertButton, AlertPayload } from '@/store/app/AlertPayload';
import type { AppDispatch } from '@/store/hooks';

interface Props extends Omit<AlertPayload, 'payload'> {
  /** Makes a button's `status` work: 401 signs out, 403 returns to the main screen. */
  dispatch?: AppDispatch;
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
  dispatch,
  onClose,
  children,
}: Props) {
  const press = ({ status, onPress }: AlertButton) => {
    if (dispatch && status === 403) dispatch(actions.navHomeWhenNotHavePermission());
    else if (dispatch && status === 401) dispatch(actions.removeUser());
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
