/*
 * Wraps a text field in a form dialog and passes on what was typed once it is more than blanks.
 * The text and the mark for a missing reason live here; the rest of the submission goes through to
 * the dialog untouched.
 */
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { textStyle } from '@/config/theme/textLook';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import type { Submission } from '@/navigation/useSubmit';

/**
 * The submission's own `send` is left out because the one below takes the reason as an argument.
 */
interface Props<Answer> extends Omit<Submission<Answer>, 'send'> {
  onClose: () => void;
  /** Given the reason as it was typed. */
  send: (reason: string) => Promise<Answer>;
}

/** Asks for a reason in the employee's own words, and sends it. */
export function ModalReason<Answer>({ send, ...dialog }: Props<Answer>) {
  const [reason, setReason] = useState('');
  // Changes only when sending is tried, not while typing, so the message stays until the next try.
  const [isMissing, setIsMissing] = useState(false);

  // Blanks alone count as empty: "   " shows the message and returns undefined without calling
  // `send`. The trimmed text serves the check only, so " ill " is sent with its spaces.
  function sendReason() {
    const isEmpty = !reason.trim();
    setIsMissing(isEmpty);
    return isEmpty ? undefined : send(reason);
  }

  return (
    <FormDialog {...dialog} title="Lý do" sendText="Xác Nhận" send={sendReason}>
      <TextInput
        autoFocus
        multiline
        value={reason}
        onChangeText={setReason}
        accessibilityLabel="Nhập lý do"
        style={[textStyle, styles.input]}
      />
      {isMissing ? (
        <Text role="alert" color={Colors.red}>
          Bạn phải nhập lý do
        </Text>
      ) : null}
    </FormDialog>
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
});
