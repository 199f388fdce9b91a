/*
 * Feeds a thousand generated rows to the paged list in a single page, each drawn as a raised card
 * with icons and several texts, which makes the list heavy to render and scroll. The rows are
 * built once when the module loads, so the cost of a render lies in the list and its cards and not
 * in making the data.
 */
import { View } from 'react-native';

import { ElevatedView } from '@/components/frame/ElevatedView';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';

/**
 * Row 7 gets code HCM0007 and an address starting with 7; the last row is HCM0999.
 */
const rows = Array.from({ length: 1000 }, (_, id) => ({
  id,
  code: `HCM${String(id).padStart(4, '0')}`,
  address: `${id} Nguyễn Thị Minh Khai, Phường Bến Thành, Quận 1`,
}));

export function LongList() {
  // The limit of 2000 is above the 1000 rows, so the first page is a short one. Keep it so:
  // loadPage ignores the page number, and a second request would bring the same ids again.
  const source = usePagedList({ loadPage: async () => rows, limit: 2000 });
  return (
    <View style={{ height: 800 }}>
      <PagedList
        source={source}
        renderItem={({ code, address }) => (
          <ElevatedView
            elevation={2}
            style={{ flexDirection: 'row', gap: 12, margin: 8, padding: 12, borderRadius: 8 }}
          >
            <Icon materialIcon="storefront-outline" size={40} color={Colors.primaryKeyColor} />
            <View style={{ flex: 1, gap: 4 }}>
              <Text face="demiBold" size={18}>
                {code}
              </Text>
              <Text color={Colors.warm_grey}>{address}</Text>
              <View style={{ flexDirection: 'row', gap: 8 }}>
                <Icon materialIcon="clock-outline" />
                <Text>07:00 - 22:00</Text>
              </View>
            </View>
          </ElevatedView>
        )}
      />
    </View>
  );
}
