import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { CheckBox } from '@/components/inputs/CheckBox';
import { Text } from '@/components/Text';
import { showAlert, showAlertYesNo } from '@/components/utils/alerts';
import { Colors } from '@/config/theme/Colors';

import type { CheckoutReason } from './useCheckoutReasons';

interface Props {
  visible: boolean;
  data: readonly CheckoutReason[];
  onClose: () => void;
  onConfirm: (reason: CheckoutReason) => void;
}

/** Asks why the shift ends. It stays open until the end is recorded; the last choice is still ticked when it is shown again. */
export function WorkingShiftCheckoutReasonModal({ visible, data, onClose, onConfirm }: Props) {
  const [selected, setSelected] = useState<CheckoutReason | null>(null);

  function confirm() {
    if (!selected) {
      void showAlert('', 'Vui lòng chọn lý do check out !');
      return;
    }
    void showAlertYesNo(`Bạn muốn check out với lý do ${selected.label ?? 'này'}`, () => onConfirm(selected));
  }

  return (
    <DialogContainer visible={visible} onBack={onClose}>
      <DialogCard
        title="Chọn lý do kết thúc ca"
        onClose={onClose}
        footer={<Button text="Xác nhận" style={styles.button} onPress={confirm} />}
      >
        {data.map((reason) => (
          <View key={reason.id} style={styles.reason}>
            <CheckBox
              value={reason.value === selected?.value}
              label={reason.label ?? ''}
              onValueChange={() => setSelected(reason)}
            />
            <Text style={styles.label}>{reason.label}</Text>
          </View>
        ))}
      </DialogCard>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 200 },
  label: { flex: 1 },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
});
