import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { Icon } from '@/components/icons/Icon';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { Visitor } from './visitors';

interface Props {
  data: Visitor;
  onPress: (visitor: Visitor) => void;
}

export const VisitorItem = ({ data, onPress }: Props) => (
  <Card onPress={() => onPress(data)} style={styles.card}>
    <ImageProgress circle type="profile" style={styles.face} />
    <View style={styles.texts}>
      <Text face="bold" size={FontSizes.medium} color={Colors.dark}>
        {data.name}
      </Text>
      <Text color={Colors.warm_grey}>{data.created_at}</Text>
      {data.status ? <StatusChip text={data.status} color={Colors.red2} /> : null}
    </View>
    <Icon materialIcon="chevron-right" size={26} color={Colors.blue} />
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  face: { width: 50, height: 50 },
  texts: { flex: 1, gap: 4 },
});
