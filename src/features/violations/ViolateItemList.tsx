import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Icon } from '@/components/icons/Icon';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { Breach } from './breaches';

interface Props {
  data: Breach;
  onPress: () => void;
}

/** Who broke a rule; where nobody is named, the area where it was broken. */
export const ViolateItemList = ({ data, onPress }: Props) => (
  <Card onPress={onPress} style={styles.card}>
    <View style={styles.body}>
      <Text color={Colors.warm_grey}>{dateText(data.report_time, 'DD/MM/YYYY HH:mm')}</Text>
      <View style={styles.who}>
        <ImageProgress circle type="profile" source={{ uri: data.employee_avatar }} style={styles.face} />
        <Text size={FontSizes.medium} color={Colors.dark} style={styles.text}>
          {data.employee_name ? (
            <>
              <Text face="bold">{data.employee_name}</Text> {data.employee_code} đã vi phạm
            </>
          ) : (
            <>
              Vi phạm tại <Text face="bold">{data.place}</Text>
            </>
          )}
        </Text>
      </View>
    </View>
    <Icon materialIcon="chevron-right" size={26} color={Colors.blue} />
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  body: { flex: 1, gap: 8 },
  who: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  face: { width: 40, height: 40 },
  text: { flex: 1 },
});
