import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Icon } from '../icons/Icon';
import { Title } from '../Title';
import { StatusChip } from './StatusChip';

interface SectionHeaderProps {
  title: string;
  /** How much the section holds. */
  count?: string;
  isOpen: boolean;
}

export const SectionHeader = ({ title, count, isOpen }: SectionHeaderProps) => (
  <View style={{ minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 }}>
    <Title style={{ flex: 1 }}>{title}</Title>
    {count ? (
      <View>
        <StatusChip text={count} color={Colors.primaryKeyColor} />
      </View>
    ) : null}
    <Icon materialIcon={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={Colors.warm_grey} />
  </View>
);
