import { useState } from 'react';
import { View } from 'react-native';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { PhoneField } from '@/components/inputs/PhoneField';
import { useOwnStore } from '@/components/stores/useOwnStore';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { activateVoucher } from './activateVoucher';

interface Props {
  code: string;
  onClose: () => void;
}

/** Asks whose voucher it is, and activates it. */
export function VoucherDialog({ code, onClose }: Props) {
  const ownStore = useOwnStore();
  const [phone, setPhone] = useState('');

  function send() {
    const store = ownStore();
    return store ? activateVoucher({ store_id: store.db_id, code, phone }) : undefined;
  }

  return (
    <FormDialog
      title="Mã voucher"
      sendText="ACTIVE"
      send={send}
      notice="Đã kích hoạt thành công"
      onClose={onClose}
    >
      <View>
        <Text>Mã Voucher</Text>
        <Text face="bold" size={FontSizes.larg} color={Colors.dark} style={{ textAlign: 'center' }}>
          {code}
        </Text>
      </View>
      <PhoneField
        title="Số điện thoại"
        value={phone}
        onChangeText={setPhone}
        inputProps={{ placeholder: 'Số điện thoại khách hàng', autoFocus: true }}
      />
    </FormDialog>
  );
}
