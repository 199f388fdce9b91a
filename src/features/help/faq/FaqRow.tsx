import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  text: string;
  icon?: MaterialIconName;
  onPress: () => void;
}

export const FaqRow = ({ text, icon = 'help-circle-outline', onPress }: Props) => (
  <Card onPress={onPress} style={styles.row}>
    <Icon materialIcon={icon} size={30} color={Colors.primaryKeyColor} />
    <Text face="bold" size={FontSizes.medium} style={styles.text}>
      {text}
    </Text>
    <Icon materialIcon="chevron-right" size={24} color={Colors.primaryKeyColor} />
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 0 },
  text: { flex: 1 },
});
