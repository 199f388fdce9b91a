import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { StatusChip } from '@/components/details/StatusChip';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

interface Props {
  photo?: string | null;
  customer?: string | null;
  phone?: string | null;
  orderNumber?: string | null;
  storeCode?: string | null;
  createdAt?: string | null;
  fulfillment?: string | number | null;
  status?: { text: string; color: string } | null;
  onPress: () => void;
}

/** One prescription in a list, whichever service keeps it. */
export const PrescriptionCard = (record: Props) => (
  <Card onPress={record.onPress} style={styles.card}>
    <ImageProgress source={{ uri: record.photo }} type="order" resizeMode="cover" style={styles.photo} />
    <View style={styles.facts}>
      <Title>{record.customer}</Title>
      <IconText icon="phone" text={record.phone} />
      <IconText icon="books-three" text={record.orderNumber} />
      <IconText icon="place" text={record.storeCode} />
      <IconText icon="time" text={dateText(record.createdAt, 'DD/MM/YY HH:mm')} />
      {record.status ? (
        <View style={styles.outcome}>
          <StatusChip {...record.status} />
          <Text face="medium" color={Colors.primaryKeyColor}>
            {record.fulfillment}
          </Text>
        </View>
      ) : null}
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  photo: { width: 80, height: 80, borderRadius: Corners.control },
  facts: { flex: 1, gap: 4 },
  outcome: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
