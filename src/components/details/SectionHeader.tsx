import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { StatusChip } from './StatusChip';

interface SectionHeaderProps {
  title: string;
  /** How much the section holds. */
  count?: string;
  isOpen: boolean;
}

export const SectionHeader = ({ title, count, isOpen }: SectionHeaderProps) => (
  <View style={{ minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 }}>
    <Text face="demiBold" size={FontSizes.medium} color={Colors.dark} style={{ flex: 1 }}>
      {title}
    </Text>
    {count ? (
      <View>
        <StatusChip text={count} color={Colors.primaryKeyColor} />
      </View>
    ) : null}
    <Icon materialIcon={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={Colors.warm_grey} />
  </View>
);
