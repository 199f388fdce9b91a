import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ButtonText } from '@/components/buttons/ButtonText';
import { Line } from '@/components/details/Line';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { CheckBox } from '@/components/inputs/CheckBox';
import { ClosableTitle } from '@/components/sheets/ClosableTitle';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { showAlert, showAlertYesNo } from '@/components/utils/alerts';

import type { CheckoutReason } from './useCheckoutReasons';

interface Props {
  visible: boolean;
  data: readonly CheckoutReason[];
  onClose: () => void;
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
      onClose();
      onConfirm(selected);
    });
  }

  return (
    <ModalLayer visible={visible} backgroundColor="#00000099" onBack={onClose}>
      <View style={styles.panel}>
        <ClosableTitle title="Chọn lý do kết thúc ca" onClose={onClose} />
        <Line />
        <ScrollView contentContainerStyle={styles.reasons}>
          {data.map((reason) => (
            <View key={reason.id} style={styles.reason}>
              <CheckBox
                value={reason.value === selected?.value}
                label={reason.label ?? undefined}
                onValueChange={() => setSelected(reason)}
              />
              <Text style={styles.label}>{reason.label}</Text>
            </View>
          ))}
        </ScrollView>
        <ButtonText text="Xác nhận" onPress={confirm} />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '94%',
    maxWidth: 420,
    height: 600,
    maxHeight: '100%',
    padding: 16,
    gap: 8,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  label: { flex: 1 },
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
