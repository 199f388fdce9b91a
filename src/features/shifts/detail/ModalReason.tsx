import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { textStyle } from '@/config/theme/CommonStyles';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

interface Props {
  onPressCloseModal: () => void;
  /** Given the reason as it was typed. */
  onPressConfirm: (reason: string) => void;
}

/** Asks for a reason in the employee's own words. */
export function ModalReason({ onPressCloseModal, onPressConfirm }: Props) {
  const [message, setMessage] = useState('');
  const [isMissing, setIsMissing] = useState(false);

  function confirm() {
    const isEmpty = !message.trim();
    setIsMissing(isEmpty);
    if (!isEmpty) onPressConfirm(message);
  }

  return (
    <DialogContainer onBack={onPressCloseModal}>
      <DialogCard
        isBranded
        title="Lý do"
        onClose={onPressCloseModal}
        footer={<Button text="Xác Nhận" style={styles.button} onPress={confirm} />}
      >
        <TextInput
          autoFocus
          multiline
          value={message}
          onChangeText={setMessage}
          accessibilityLabel="Nhập lý do"
          style={[textStyle, styles.input]}
        />
        {isMissing ? (
          <Text role="alert" color={Colors.red}>
            Bạn phải nhập lý do
          </Text>
        ) : null}
      </DialogCard>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: 160,
    padding: 12,
    borderWidth: 1,
    borderRadius: Corners.control,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
    textAlignVertical: 'top',
    fontSize: FontSizes.medium,
  },
  button: { minWidth: 200 },
});
