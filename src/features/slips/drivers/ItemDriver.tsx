import { SearchRow } from '@/components/lists/SearchRow';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { DriverLine } from './DriverLine';
import type { Driver } from './useDriverSearch';

interface Props {
  item: Driver;
  onPress: (driver: Driver) => void;
}

/** A driver whom a search has found. */
export const ItemDriver = ({ item, onPress }: Props) => (
  <SearchRow onPress={() => onPress(item)}>
    <DriverLine item={item}>
      <Text face="medium" size={FontSizes.medium} color={Colors.blue}>
        Chọn
      </Text>
    </DriverLine>
  </SearchRow>
);
