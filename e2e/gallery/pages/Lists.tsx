/*
 * Puts a paged list into each of its loading outcomes at once: loading, empty, failed, refused
 * with a message, filled, and the same again for the second page. Every outcome is just a loadPage
 * function in a table, and Lists mounts one Case per entry, each with its own list source. Search
 * fields, a swipe row and highlighted text stand above them.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { HighlightedText } from '@/components/lists/HighlightedText';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { usePagedList, type PagedListOptions } from '@/components/lists/usePagedList';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { ServiceError } from '@/data/ServiceError';

interface Row {
  db_id: number;
}

/**
 * A promise that neither resolves nor rejects holds a list in its loading state for as long as it
 * is mounted.
 */
const never = () => new Promise<never>(() => {});
/**
 * Ids start at 1, so page(3) gives 1, 2 and 3. Only first pages use it, so no id turns up twice in
 * a list.
 */
const page = (count: number) => Array.from({ length: count }, (_, at) => ({ db_id: at + 1 }));

/**
 * The sizes go with the limit of 4 set in Case: page(4) fills the first page exactly, leaving room
 * for a second, while page(3) falls short of it. Changing that limit means changing these numbers.
 * The page argument is renamed to at, because page is already the helper above, and the first page
 * is number 1.
 */
const cases: Record<string, PagedListOptions<Row, object>['loadPage']> = {
  'Đang tải': never,
  Trống: async () => [],
  'Không tải được': async () => {
    // Thrown without a message, in contrast to the next entry, which carries a text of its own. In
    // an async function the throw becomes a rejected promise.
    throw new ServiceError();
  },
  'Dịch vụ từ chối': async () => {
    throw new ServiceError('Cửa hàng chưa được phân quyền');
  },
  'Có dữ liệu': async () => page(3),
  'Đang tải trang sau': ({ page: at }) => (at === 1 ? Promise.resolve(page(4)) : never()),
  'Trang sau không tải được': ({ page: at }) =>
    at === 1 ? Promise.resolve(page(4)) : Promise.reject(new ServiceError()),
};

/**
 * A component and not a plain function, because hooks may not be called inside the map in Lists;
 * this way every entry has its own usePagedList state.
 */
function Case({ name, loadPage }: { name: string; loadPage: PagedListOptions<Row, object>['loadPage'] }) {
  const source = usePagedList<Row>({ loadPage, limit: 4 });
  return (
    <Frame name={name}>
      <PagedList
        source={source}
        emptyText="Bạn chưa có thông báo"
        emptyIcon="bell-outline"
        renderItem={({ db_id }) => <Text style={{ paddingVertical: 12 }}>Thông báo {db_id}</Text>}
      />
    </Frame>
  );
}

/**
 * Declared after Case uses it, which works because Case runs only on render, when the module has
 * finished loading. Half the width puts two frames in a row, and the fixed height gives the flex:
 * 1 list something to fill.
 */
const Frame = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ width: '50%', height: 300, padding: 4 }}>
    <Text face="bold">{name}</Text>
    <View style={{ flex: 1, backgroundColor: Colors.white }}>{children}</View>
  </View>
);

/**
 * "as const" keeps the icon names as literal types, which plain strings would lose.
 */
const answers = [
  { materialIcon: 'close', label: 'Từ chối', color: Colors.red, onPress: () => undefined },
  { materialIcon: 'check', label: 'Xác nhận', color: Colors.blue, onPress: () => undefined },
] as const;

export function Lists() {
  const [search, setSearch] = useState('');
  const [found, setFound] = useState('tủ lạnh');
  // One search term is typed without accents against an accented address, the other, "01", occurs
  // twice in TV0101. The two search fields start empty and filled.
  return (
    <View>
      <View style={{ gap: 8, padding: 8 }}>
        <SearchField value={search} onSearch={setSearch} placeholder="Nhập mã cửa hàng cần tìm" />
        <SearchField value={found} onSearch={setFound} />
      </View>
      <View style={{ paddingHorizontal: pageInset }}>
        <SwipeRow actions={answers}>
          <Card>
            <HighlightedText
              face="medium"
              text="TV0101, 215 Nguyễn Văn Cừ, phường 4, quận 5"
              search="nguyen van"
            />
            <HighlightedText text="TV0101" search="01" />
          </Card>
        </SwipeRow>
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {Object.entries(cases).map(([name, loadPage]) => (
          <Case key={name} name={name} loadPage={loadPage} />
        ))}
      </View>
    </View>
  );
}
