import { StyleSheet, View } from 'react-native';

import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { FontSizes } from '../theme/Fonts';
import { Touchable } from '../Touchable';

interface ConfirmDialogProps {
  title?: string;
  description?: string;
  textBtnLeft?: string;
  onBtnLeftPress?: () => void;
  textBtnRight?: string;
  onBtnRightPress?: () => void;
}

/** A question with two answers, for a `DialogContainer`. */
export const ConfirmDialog = ({
  title,
  description,
  textBtnLeft,
  onBtnLeftPress,
  textBtnRight,
  onBtnRightPress,
}: ConfirmDialogProps) => (
  <View role="alertdialog" aria-label={title || 'Xác nhận'} style={styles.card}>
    <View style={styles.words}>
      <Text face="demiBold" size={FontSizes.h18} style={styles.text}>
        {title || 'Xác nhận'}
      </Text>
      <Text color={Colors.boldGrey} style={styles.text}>
        {description || 'Bạn có chắc chắn về điều này?'}
      </Text>
    </View>
    <View style={styles.buttons}>
      <Answer text={textBtnLeft || 'Hủy'} color={Colors.boldGrey} onPress={onBtnLeftPress} />
      <View style={styles.rule} />
      <Answer text={textBtnRight || 'Đồng ý'} color={Colors.primaryKeyColor} onPress={onBtnRightPress} />
    </View>
  </View>
);

const Answer = ({ text, color, onPress }: { text: string; color: string; onPress?: () => void }) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Text face="medium" size={FontSizes.medium} color={color} style={styles.text}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginHorizontal: 20,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  words: { paddingVertical: 24, paddingHorizontal: 30, gap: 12 },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.bgRoot },
  rule: { width: 1, backgroundColor: Colors.bgRoot },
  button: { flex: 1, minHeight: 48, padding: 8, alignItems: 'center', justifyContent: 'center' },
});
