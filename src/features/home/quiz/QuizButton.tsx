import { StyleSheet } from 'react-native';

import { Icon, type IconChoice } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';

interface Props extends Pick<IconChoice, 'materialIcon'> {
  label: string;
  isDim?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** The bar that leads on, at the foot of the quiz. */
export const QuizButton = ({ label, materialIcon, isDim = false, disabled, onPress }: Props) => (
  <Touchable onPress={onPress} disabled={disabled} style={[styles.bar, isDim && styles.dim]}>
    <Text face="demiBold" size={FontSizes.medium} color={Colors.white}>
      {label}
    </Text>
    <Icon materialIcon={materialIcon} size={24} color={Colors.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 50,
    margin: 16,
    gap: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.blue_50_104_173,
  },
  dim: { opacity: 0.5 },
});
