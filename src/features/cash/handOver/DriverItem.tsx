import { View } from 'react-native';

import { SearchRow } from '@/components/lists/SearchRow';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import type { CashDriver } from '@/store/cash/CashCollection';

interface Props {
  item: CashDriver;
  onPress: () => void;
}

export const DriverItem = ({ item: { name, phone }, onPress }: Props) => (
  <SearchRow onPress={onPress}>
    <View style={{ flex: 1 }}>
      <Title>{name || 'Chưa có tên'}</Title>
      <Text color={Colors.warm_grey}>{phone}</Text>
    </View>
  </SearchRow>
);
