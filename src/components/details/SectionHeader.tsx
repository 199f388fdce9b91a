import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Icon } from '../icons/Icon';
import { Text } from '../Text';

interface SectionHeaderProps {
  title: string;
  isOpen: boolean;
}

export const SectionHeader = ({ title, isOpen }: SectionHeaderProps) => (
  <View style={{ minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 }}>
    <Text face="demiBold" size={FontSizes.medium} color={Colors.dark} style={{ flex: 1 }}>
      {title}
    </Text>
    <Icon materialIcon={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={Colors.warm_grey} />
  </View>
);
