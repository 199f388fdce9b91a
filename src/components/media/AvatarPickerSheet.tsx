import { StyleSheet, View } from 'react-native';

import { Layer } from '@/components/layers/Layer';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { FontSizes } from '@/components/theme/Fonts';
import { useInsets } from '@/components/theme/useInsets';
import { Touchable } from '@/components/Touchable';

interface Props {
  visible?: boolean;
  onClose?: () => void;
  onPickWithCamera?: () => void;
  onPick?: () => void;
}

/** Asks where a photo is to come from, and only tells the answer: its owner hides it and does the rest. */
export function AvatarPickerSheet({ visible = false, onClose = () => {}, onPickWithCamera, onPick }: Props) {
  const { bottom } = useInsets();
  return (
    <Layer slides visible={visible} onClose={onClose} style={styles.dim}>
      <View style={[styles.layer, { paddingBottom: bottom + 5 }]}>
        <View style={styles.card}>
          <Text color={Colors.gray} style={styles.title}>
            Tuỳ chọn
          </Text>
          <Choice text="Chụp ảnh" onPress={onPickWithCamera} />
          <Choice text="Chọn ảnh từ thư viện" onPress={onPick} />
        </View>
        <Touchable style={[styles.card, styles.choice]} onPress={onClose}>
          <Text face="bold" size={FontSizes.larg} color={Colors.red}>
            Huỷ
          </Text>
        </Touchable>
      </View>
    </Layer>
  );
}

const Choice = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Touchable style={[styles.choice, styles.ruled]} onPress={onPress}>
    <Text size={FontSizes.larg} color={Colors.primaryKeyColor} style={styles.text}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  dim: { backgroundColor: Colors.overView },
  layer: { flex: 1, justifyContent: 'flex-end', gap: 5, paddingHorizontal: 5 },
  card: { borderRadius: 10, backgroundColor: Colors.white },
  title: { padding: 12, textAlign: 'center' },
  choice: { alignItems: 'center', padding: 15 },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.greyBorder },
  text: { textAlign: 'center' },
});
