import { StyleSheet } from 'react-native';

import { ElevatedButton } from '@/components/buttons/ElevatedButton';
import { IconText } from '@/components/details/IconText';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  onContinue: () => void;
  onClose: () => void;
}

const rules = [
  'Giấy tờ không nhàu nát, rách, chắp vá',
  'Đủ ánh sáng',
  'Là hình gốc, không scan và photocopy',
];

/** Says what a photo of a certificate has to be like, before it is taken. */
export const CertificatePhotoGuide = ({ onContinue, onClose }: Props) => (
  <DialogContainer onBack={onClose}>
    <DialogCard
      title="Hướng dẫn chụp hình"
      footer={<ElevatedButton text="Tiếp tục" onPress={onContinue} style={styles.button} />}
    >
      {rules.map((rule) => (
        <IconText
          key={rule}
          materialIcon="check"
          iconColor={Colors.green}
          size={FontSizes.medium}
          text={rule}
        />
      ))}
    </DialogCard>
  </DialogContainer>
);

const styles = StyleSheet.create({ button: { minWidth: 200 } });
