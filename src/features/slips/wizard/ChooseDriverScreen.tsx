import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { RowList } from '@/components/lists/RowList';
import { SearchField } from '@/components/lists/SearchField';
import { SearchRow } from '@/components/lists/SearchRow';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { DriverLine } from '../drivers/DriverLine';
import { ItemDriver } from '../drivers/ItemDriver';
import { DRIVER_SEARCH_DELAY, useDriverSearch, type Driver } from '../drivers/useDriverSearch';

const query = graphql`
  query ChooseDriverScreenQuery(
    $limit: Int
    $page: Int
    $license_plate_number_like: String
    $name_like: String
  ) {
    appUser(
      limit: $limit
      page: $page
      license_plate_number_like: $license_plate_number_like
      name_like: $name_like
      type: Shipper
    ) {
      ...DriverFields @relay(mask: false)
    }
  }
`;

interface Props {
  driver: Driver | null;
  onSelectDriver: (driver: Driver | null) => void;
}

/** The first step: who drives. The best match stands here; a screen of its own has them all. */
export function ChooseDriverScreen({ driver, onSelectDriver }: Props) {
  const [search, setSearch] = useState('');
  const drivers = useDriverSearch(query, search);
  const dispatch = useAppDispatch();

  function choose(chosen: Driver | null) {
    setSearch('');
    onSelectDriver(chosen);
  }

  if (driver)
    return (
      <Card style={styles.chosen}>
        <DriverLine item={driver}>
          <IconButton
            materialIcon="pencil"
            label="Chọn tài xế khác"
            size={24}
            color={Colors.warm_grey}
            onPress={() => choose(null)}
          />
        </DriverLine>
      </Card>
    );

  const count = drivers.rows.length;
  return (
    <View style={styles.step}>
      <SearchField
        value={search}
        onSearch={setSearch}
        delay={DRIVER_SEARCH_DELAY}
        placeholder="Nhập biển số xe, tên tài xế"
      />
      {search ? (
        <RowList
          source={{ ...drivers, rows: drivers.rows.slice(0, 1) }}
          emptyText="Không tìm thấy tài xế"
          renderItem={(found) => <ItemDriver item={found} onPress={choose} />}
          footer={
            count > 1 ? (
              <SearchRow
                onPress={() => dispatch(actions.navSearchAllDirverScreen({ search, onSelectDriver: choose }))}
              >
                <Text face="medium" size={FontSizes.medium} color={Colors.blue}>
                  {`Xem tất cả ${count}`}
                </Text>
              </SearchRow>
            ) : undefined
          }
        />
      ) : (
        <EmptyView icon="truck-outline" text={'Chưa biết tài xế thì chạm "Tiếp tục"'} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  chosen: { flexDirection: 'row', margin: pageInset, paddingRight: 4 },
});
