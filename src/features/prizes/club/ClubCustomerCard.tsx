import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Line } from '@/components/details/Line';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';

/** A sample of how a member of the club will look. */
export const ClubCustomerCard = () => (
  <Card>
    <View style={styles.row}>
      <Text color={Colors.warm_grey}>#10024587</Text>
      <View style={styles.club}>
        <Text face="medium" color={Colors.red2} style={styles.member}>
          Khách hàng thân thiết
        </Text>
        <View style={styles.square} />
      </View>
    </View>
    <Title>Nguyễn Thị Minh Châu</Title>
    <Line />
    <View style={styles.row}>
      <IconText materialIcon="phone" text="903.123.456" />
      <Icon materialIcon="pencil" size={20} color={Colors.blue} />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  club: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  member: { flexShrink: 1, textAlign: 'right' },
  square: { width: 10, height: 10, backgroundColor: Colors.red2 },
});
