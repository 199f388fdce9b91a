import { StyleSheet, View } from 'react-native';

import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { Icon, type IconChoice } from '@/components/icons/Icon';
import { LayerTitle } from '@/components/layers/LayerTitle';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TouchArea } from '@/components/TouchArea';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  visible: boolean;
  onPressClose: () => void;
  onPressCameraPOSM: () => void;
  onPressReport: () => void;
}

/** Photograph a place for advertising material, or report on what hangs there. A tap beside the two closes it. */
export const ModalPOSMSelected = ({ visible, onPressClose, onPressCameraPOSM, onPressReport }: Props) => (
  <DialogContainer visible={visible} onBack={onPressClose}>
    <TouchArea style={styles.around} onPress={onPressClose}>
      <View style={styles.card}>
        <LayerTitle style={styles.title}>Phương thức</LayerTitle>
        <Method materialIcon="camera" label="Chụp hình POSM" onPress={onPressCameraPOSM} />
        <Method materialIcon="file-document-outline" label="Báo cáo biên bản" onPress={onPressReport} />
      </View>
    </TouchArea>
  </DialogContainer>
);

const Method = ({ materialIcon, label, onPress }: IconChoice & { label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.method}>
    <Icon materialIcon={materialIcon} size={24} color={Colors.gray} />
    <Text size={FontSizes.medium}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  around: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  card: { minWidth: 275, maxWidth: '90%', padding: 16, borderRadius: 10, backgroundColor: Colors.white },
  title: { marginBottom: 8, textAlign: 'center' },
  method: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
