import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { StoreListQuery } from '@/__generated__/StoreListQuery.graphql';
import { useRoute } from '@/app/useRoute';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { SearchBar } from '@/components/inputs/SearchBar';
import { foldText } from '@/components/lists/foldText';
import { PagedList } from '@/components/lists/PagedList';
import { useWholeQuery } from '@/components/lists/useWholeQuery';
import { StoreListItem, storePlace } from '@/components/stores/StoreListItem';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { Touchable } from '@/components/Touchable';
import { useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

const query = graphql`
  query StoreListQuery($page: Int, $limit: Int) {
    store(limit: $limit, page: $page, app: Employee, order_by: manual) {
      ...StoreFields @relay(mask: false)
    }
  }
`;

/** With a `type`, one store is chosen at a tap; without, several, which the check button hands back. */
export type StoreListParams =
  | { type: string; storeUserSelect?: StoreRecord; onSelected: (store: StoreRecord) => void }
  | { type?: undefined; onSelected: (stores: StoreRecord[]) => void };

/** Marks stores of the whole chain, found by typing a part of their code or address. */
export function StoreList() {
  const { params, goBack } = useRoute<'StoreList'>();
  const { store, storeSelected } = useAppSelector((state) => state.user);
  const source = useWholeQuery<StoreListQuery>(query, {});
  const stores = source.rows as readonly StoreRecord[];

  const chosenBefore = params.type ? [params.storeUserSelect ?? store] : storeSelected;
  const codesBefore = new Set(chosenBefore.map((known) => known?.code));
  const wasChosen = ({ code }: StoreRecord) => Boolean(code) && codesBefore.has(code);
  const listed = [...stores.filter(wasChosen), ...stores.filter((row) => !wasChosen(row))].map((row) => ({
    row,
    text: foldText(`${row.code ?? ''} ${storePlace(row)}`),
  }));

  const [chosen, setChosen] = useState<ReadonlySet<number> | null>(null);
  const [search, setSearch] = useState('');
  const isChosen = (row: StoreRecord) => chosen?.has(row.db_id) ?? wasChosen(row);
  const canClear = chosen ? chosen.size > 0 : storeSelected.length > 0;

  function press(row: StoreRecord) {
    if (params.type !== undefined) {
      goBack();
      params.onSelected(row);
      return;
    }
    const next = new Set(stores.filter(isChosen).map(({ db_id }) => db_id));
    if (!next.delete(row.db_id)) next.add(row.db_id);
    setChosen(next);
  }

  function confirm() {
    if (params.type === undefined && source.isLoaded)
      params.onSelected(listed.map(({ row }) => row).filter(isChosen));
    goBack();
  }

  const typed = foldText(search.trim());
  return (
    <BarFrame
      title="Danh sách cửa hàng"
      rightView={
        params.type ? null : (
          <IconButton materialIcon="check" label="Xong" size={30} color={Colors.white} onPress={confirm} />
        )
      }
    >
      <View style={styles.tools}>
        <SearchBar
          value={search}
          onChangeText={setSearch}
          onClearText={() => setSearch('')}
          placeholder="Nhập mã cửa hàng cần tìm"
          returnKeyType="search"
        />
        {params.type ? null : (
          <Touchable disabled={!canClear} onPress={() => setChosen(new Set())} style={styles.clear}>
            <Text face="medium" color={canClear ? Colors.blue : Colors.grayText}>
              Bỏ chọn
            </Text>
          </Touchable>
        )}
      </View>
      <PagedList
        // What is found starts at the top, however far down the list stood.
        key={typed}
        source={{
          ...source,
          rows: listed.filter(({ text }) => text.includes(typed)).map(({ row }) => row),
          keyOf: ({ db_id }: StoreRecord) => db_id,
        }}
        emptyText="Không tìm thấy cửa hàng"
        renderItem={(row) => (
          <StoreListItem item={{ ...row, select: isChosen(row) }} onPress={() => press(row)} />
        )}
      />
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center', padding: 10, backgroundColor: Colors.white },
  clear: { minHeight: 44, paddingLeft: 12, justifyContent: 'center' },
});
