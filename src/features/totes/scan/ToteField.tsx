import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { TextField } from '@/components/inputs/TextField';
import { useCodeInput } from '@/components/inputs/useCodeInput';
import { useScanStop } from '@/components/media/useScanStop';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { textStyle } from '@/config/theme/textLook';
import { useRoute } from '@/navigation/useRoute';

interface Props {
  /** Gives whether the code was dealt with. One that wasn't stays, marked, and the next one replaces it. */
  onCode: (code: string) => boolean;
  /** A dialog lies over the field. */
  isCovered: boolean;
  /** Where codes are kept apart until the employee has seen it: called then. */
  onSeen?: () => void;
}

/** Takes codes as fast as a scanner handset types them: the field never loses the focus between two of them. */
export function ToteField({ onCode, isCovered, onSeen }: Props) {
  const [text, setText] = useState('');
  const { isOnTop } = useRoute();
  const isStopped = useScanStop(isCovered);
  const { input, props, submit } = useCodeInput({
    value: text,
    onChangeText: setText,
    onCode: (code) => !code || onCode(code),
    isAwaited: isOnTop && !isStopped,
  });

  return (
    <View style={styles.row}>
      <TextField
        {...props}
        ref={input}
        placeholder="nhập barcode"
        accessibilityLabel="nhập barcode"
        returnKeyType="done"
        blurOnSubmit={false}
        style={[textStyle, styles.field]}
      />
      {onSeen ? (
        // Another button than the one whose tap may have led here.
        <Button key="seen" text="Đã hiểu" look="compact" onPress={onSeen} />
      ) : (
        <Button text="Ok" look="compact" onPress={submit} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: pageInset,
    marginVertical: 10,
  },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 50,
    paddingHorizontal: 14,
    fontSize: FontSizes.h18,
    borderWidth: 1,
    borderColor: Colors.greyBorder,
    borderRadius: Corners.control,
    backgroundColor: Colors.white,
  },
});
