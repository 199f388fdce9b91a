import { StyleSheet } from 'react-native';

import { ElevatedButton } from '@/components/buttons/ElevatedButton';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { BarTitle } from '@/components/frame/BarTitle';
import { Page } from '@/components/frame/Page';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

/** Says that the certificate is on its way to a manager. */
export const CertificateSent = ({ onClose }: { onClose: () => void }) => (
  <Page backgroundColor={Colors.f7f7f9}>
    <HeaderBar body={<BarTitle style={styles.title}>Xác thực đơn nghỉ phép</BarTitle>} />
    <ScrollBody contentContainerStyle={styles.page}>
      <Icon materialIcon="check-decagram" size={150} color={Colors.blue} />
      <Text size={FontSizes.h18} style={styles.text}>
        Thông tin xác thực của bạn đã được gửi thành công. Kết quả sẽ được xử lý và thông báo đến bạn trong
        thời gian sớm nhất.
      </Text>
      <ElevatedButton text="Đóng" onPress={onClose} style={styles.button} />
    </ScrollBody>
  </Page>
);

const styles = StyleSheet.create({
  title: { marginLeft: pageInset },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { textAlign: 'center', lineHeight: FontSizes.h18 * 1.5 },
  button: { alignSelf: 'stretch' },
});
