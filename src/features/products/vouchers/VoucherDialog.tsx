import { useState } from 'react';

import { FormDialog } from '@/components/dialogs/FormDialog';
import { InputTitle } from '@/components/inputs/InputTitle';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useOverlay } from '@/navigation/useOverlay';
import { useAppSelector } from '@/store/hooks';

import { activateVoucher } from './activateVoucher';

interface Props {
  code: string;
  onClose: () => void;
}

/** Asks whose voucher it is, and activates it. */
export function VoucherDialog({ code, onClose }: Props) {
  const store = useAppSelector((state) => state.user.store);
  const [phone, setPhone] = useState('');
  const { tell } = useOverlay();

  function send() {
    if (store) return activateVoucher({ store_id: store.db_id, code, phone: phone.trim() });
    tell({ message: 'Bạn chưa chọn cửa hàng' });
    return undefined;
  }

  return (
    <FormDialog
      title="Mã voucher"
      sendText="ACTIVE"
      send={send}
      notice="Đã kích hoạt thành công"
      onClose={onClose}
    >
      <Text face="bold" size={FontSizes.larg} color={Colors.dark} style={{ textAlign: 'center' }}>
        {code}
      </Text>
      <InputTitle
        title="Số điện thoại"
        value={phone}
        onChangeText={setPhone}
        inputProps={{ placeholder: 'Số điện thoại khách hàng', keyboardType: 'phone-pad', autoFocus: true }}
      />
    </FormDialog>
  );
}
