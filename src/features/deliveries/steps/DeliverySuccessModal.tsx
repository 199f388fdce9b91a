import { StyleSheet, View } from 'react-native';

import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

/** Says that an order was delivered, until it is touched anywhere. */
export const DeliverySuccessModal = ({ onRequestClose }: { onRequestClose: () => void }) => (
  <DialogContainer onBack={onRequestClose}>
    <Touchable onPress={onRequestClose} style={styles.screen}>
      <View style={styles.box}>
        <Icon materialIcon="check-circle-outline" size={64} color={Colors.green_4DD865} />
        <Text size={FontSizes.medium} color={Colors.white} style={styles.text}>
          Đơn hàng được giao thành công.
        </Text>
      </View>
    </Touchable>
  </DialogContainer>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    gap: 16,
    padding: 28,
    borderRadius: Corners.card,
    backgroundColor: Colors.charcoal_grey,
  },
  text: { textAlign: 'center' },
});
