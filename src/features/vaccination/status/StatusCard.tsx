import { StyleSheet, View } from 'react-native';

import { GradientView } from '@/components/frame/GradientView';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

interface Props {
  name: string;
  tone: keyof typeof grounds;
  lines: readonly string[];
}

/** Dark enough for white words. */
const grounds = {
  blue: [Colors.primaryKeyColor, '#4a86cf'],
  yellow: ['#a87300', '#c98f14'],
  red: ['#b3261e', '#d9473f'],
} as const;

/** An employee's vaccination at a glance, to be shown to others. */
export const StatusCard = ({ name, tone, lines }: Props) => (
  <GradientView colors={grounds[tone]} style={styles.card}>
    <View style={styles.shield}>
      <Icon materialIcon="shield-check" size={190} color="rgba(255, 255, 255, 0.12)" />
    </View>
    <Text color={Colors.white} size={FontSizes.medium}>
      Xác nhận anh/chị
    </Text>
    <Text face="bold" color={Colors.white} size={FontSizes.larg} style={styles.line}>
      {name}
    </Text>
    {lines.map((line) => (
      <Text key={line} face="demiBold" color={Colors.white} size={FontSizes.h20} style={styles.line}>
        {line}
      </Text>
    ))}
  </GradientView>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 170,
    padding: 20,
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.card,
    overflow: 'hidden',
  },
  shield: { position: 'absolute', right: -30, bottom: -40 },
  line: { textAlign: 'center' },
});
