import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { textStyle } from '@/components/theme/CommonStyles';
import { FontSizes } from '@/components/theme/Fonts';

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
    <ModalLayer onBack={onPressCloseModal}>
      <View style={styles.card}>
        <View style={styles.head}>
          <Text face="demiBold" size={FontSizes.h18} color={Colors.white} style={styles.title}>
            Lý do
          </Text>
          <IconButton
            materialIcon="close"
            size={25}
            color={Colors.white}
            style={styles.close}
            onPress={onPressCloseModal}
          />
        </View>
        <TextInput
          autoFocus
          multiline
          value={message}
          onChangeText={setMessage}
          accessibilityLabel="Lý do"
          style={[textStyle, styles.input]}
        />
        {isMissing ? (
          <Text role="alert" color={Colors.red}>
            Bạn phải nhập lý do
          </Text>
        ) : null}
        <Button text="Xác Nhận" style={styles.button} onPress={confirm} />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '94%',
    maxWidth: 420,
    maxHeight: '100%',
    paddingBottom: 16,
    gap: 12,
    alignItems: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  head: {
    alignSelf: 'stretch',
    minHeight: 56,
    justifyContent: 'center',
    backgroundColor: Colors.primaryKeyColor,
  },
  title: { textAlign: 'center' },
  close: { position: 'absolute', right: 6 },
  input: {
    alignSelf: 'stretch',
    minHeight: 160,
    flexShrink: 1,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.greyBorder,
    textAlignVertical: 'top',
    fontSize: FontSizes.medium,
  },
  button: { minWidth: 200, borderRadius: 25 },
});
