import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { SearchFrame } from '@/components/lists/SearchFrame';
import { SearchRow } from '@/components/lists/SearchRow';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

/** A drawing of a store search: it always finds the same store. */
export function StoreSearchSampleScreen() {
  const [search, setSearch] = useState('');
  const [hasFooter, setHasFooter] = useState(true);
  return (
    <SearchFrame value={search} onSearch={setSearch} placeholder="Nhập mã cửa hàng">
      <View>
        <SearchRow disabled>
          <Icon materialIcon="magnify" size={24} color={Colors.warm_grey} />
          <Title style={{ flex: 1 }}>HCTLQ001</Title>
          <Icon materialIcon="arrow-top-right" size={24} color={Colors.warm_grey} />
        </SearchRow>
        {hasFooter ? (
          <SearchRow onPress={() => setHasFooter(false)}>
            <Text size={FontSizes.medium} color={Colors.blue}>
              Xem tất cả{' '}
              <Text face="demiBold" color={Colors.primaryKeyColor}>
                21
              </Text>
            </Text>
          </SearchRow>
        ) : null}
      </View>
    </SearchFrame>
  );
}
