import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/inputs/CheckBox';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

interface Props {
  note: string;
  code: string;
  seal?: string;
  error?: string;
  isRecorded?: boolean;
  /** In removal mode, whether it is chosen. */
  isChosen?: boolean;
  onChoose: () => void;
}

export const ToteRow = ({ note, code, seal, error, isRecorded, isChosen, onChoose }: Props) => (
  <View style={styles.row}>
    {isChosen === undefined ? null : (
      <CheckBox label={`Chọn ${code}`} value={isChosen} onValueChange={onChoose} />
    )}
    <View style={styles.texts}>
      <Text size={FontSizes.micro} color={Colors.warm_grey}>
        {note}
      </Text>
      <Title size={FontSizes.h18}>{code}</Title>
      {seal ? <Text size={FontSizes.medium}>{seal}</Text> : null}
      {isRecorded ? <Text color={Colors.green_25_172_0}>Đã ghi nhận</Text> : null}
      {error ? (
        <Text color={Colors.red2} numberOfLines={2}>
          {error}
        </Text>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    paddingHorizontal: pageInset,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: 2 },
});
