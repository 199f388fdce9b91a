import { StyleSheet, View } from 'react-native';

import { PersonPicture } from '@/components/media/PersonPicture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import type { Slip } from '../shared/slipQueries';

interface Props {
  slip: Slip;
  onClose: () => void;
}

/** Who wrote a slip, and when. */
export const ModalLogExport = ({ slip: { user, created_at }, onClose }: Props) => (
  <BottomSheet visible title="Nhật ký" onClose={onClose}>
    <View style={styles.event}>
      <PersonPicture avatar={user?.avatar} size={44} />
      <View style={styles.texts}>
        <Text size={FontSizes.medium} color={Colors.dark}>
          <Text face="demiBold">{user?.name}</Text> đã tạo đơn hàng
        </Text>
        <Text color={Colors.warm_grey}>{dateText(created_at, 'DD/MM/YYYY - HH:mm')}</Text>
      </View>
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  event: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: pageInset, paddingBottom: 28 },
  texts: { flex: 1, gap: 2 },
});
