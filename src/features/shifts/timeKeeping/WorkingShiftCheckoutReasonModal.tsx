import { useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';

import { ButtonText } from '@/components/buttons/ButtonText';
import { IconButton } from '@/components/buttons/IconButton';
import { Line } from '@/components/details/Line';
import { CheckBox } from '@/components/inputs/CheckBox';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { FontSizes } from '@/components/theme/Fonts';
import { showAlert, showAlertYesNo } from '@/components/utils/alerts';

import type { CheckoutReason } from './useCheckoutReasons';

interface Props {
  visible: boolean;
  data: readonly CheckoutReason[];
  onClose?: () => void;
  onConfirm: (reason: CheckoutReason) => void;
}

/** Asks why the shift ends. The last choice is still ticked when it is shown again. */
export function WorkingShiftCheckoutReasonModal({ visible, data, onClose, onConfirm }: Props) {
  const [selected, setSelected] = useState<CheckoutReason | null>(null);

  function confirm() {
    if (!selected) {
      void showAlert('', 'Vui lòng chọn lý do check out !');
      return;
    }
    void showAlertYesNo(`Bạn muốn check out với lý do ${selected.label}`, () => {
      onClose?.();
      onConfirm(selected);
    });
  }

  return (
    <Modal transparent animationType="slide" visible={visible} onRequestClose={onClose}>
      <View style={styles.layer}>
        <View style={styles.panel}>
          <View style={styles.head}>
            <Text face="demiBold" size={FontSizes.h18} style={styles.title}>
              Chọn lý do kết thúc ca
            </Text>
            <IconButton materialIcon="close" size={25} onPress={onClose} />
          </View>
          <Line />
          <ScrollView contentContainerStyle={styles.reasons}>
            {data.map((reason) => (
              <View key={reason.id} style={styles.reason}>
                <CheckBox
                  value={reason.value === selected?.value}
                  label={reason.label ?? undefined}
                  onValueChange={() => setSelected(reason)}
                />
                <Text style={styles.title}>{reason.label}</Text>
              </View>
            ))}
          </ScrollView>
          <ButtonText text="Xác nhận" onPress={confirm} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000099',
  },
  panel: {
    width: '100%',
    maxWidth: 420,
    height: 600,
    maxHeight: '100%',
    padding: 16,
    gap: 8,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  reasons: { gap: 8, paddingVertical: 8 },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.greyBorder,
  },
});
