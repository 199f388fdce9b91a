/*
 * Draws one entry of a delivery's receipt history, with time, employee and quantity on the left
 * and the photo on the right. It keeps no state; the entry's fields arrive spread as props, and an
 * entry without a photo gives the tiles an empty list.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';

import type { PosmDeliveryHistoryEntry } from './deliveryApi';

/** What came at one time, and who has counted it. */
export const ReceiptCard = ({
  created_at,
  employee_id,
  employee_name,
  quantity,
  modified_image_url: photo,
}: PosmDeliveryHistoryEntry) => (
  <Card style={styles.card}>
    <View style={styles.texts}>
      <Text color={Colors.warm_grey}>Ngày: {dateText(created_at, 'DD/MM/YYYY HH:mm')}</Text>
      <Text>
        {employee_id}-{employee_name}
      </Text>
      <Text face="demiBold" color={Colors.dark}>
        Số lượng nhận: {quantity}
      </Text>
    </View>
    <View>
      <PhotoTiles images={photo ? [photo] : []} />
    </View>
  </Card>
);

/**
 * The texts take the width that the photo leaves, so long names wrap within it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 6 },
});
