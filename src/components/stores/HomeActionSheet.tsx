import { ActionSheet } from '../sheets/ActionSheet';

interface Props {
  visible: boolean;
  onGPS: () => void;
  onQRCode: () => void;
  onClose: () => void;
}

/** Where the employee's store shall come from. */
export const HomeActionSheet = ({ onGPS, onQRCode, ...sheet }: Props) => (
  <ActionSheet
    {...sheet}
    cancelText="Huỷ"
    actions={[
      { text: 'Sử dụng GPS', onPress: onGPS },
      { text: 'Danh sách cửa hàng', onPress: onQRCode },
    ]}
  />
);
