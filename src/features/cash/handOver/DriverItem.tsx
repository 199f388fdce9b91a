import { View } from 'react-native';

import { SearchRow } from '@/components/lists/SearchRow';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import type { CashDriver } from '@/store/cash/CashCollection';

interface Props {
  item: CashDriver;
  onPress: () => void;
}

export const DriverItem = ({ item: { name, phone }, onPress }: Props) => (
  <SearchRow onPress={onPress}>
    <View>
      <Text face="demiBold" size={FontSizes.medium} color={Colors.dark}>
        {name}
      </Text>
      <Text color={Colors.warm_grey}>{phone}</Text>
    </View>
  </SearchRow>
);
