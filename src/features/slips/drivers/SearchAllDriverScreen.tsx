import { useState } from 'react';
import { Keyboard } from 'react-native';
import { graphql } from 'relay-runtime';

import { RowList } from '@/components/lists/RowList';
import { SearchFrame } from '@/components/lists/SearchFrame';
import { EmptyView } from '@/components/states/EmptyView';
import { useRoute } from '@/navigation/useRoute';

import { ItemDriver } from './ItemDriver';
import { DRIVER_SEARCH_DELAY, useDriverSearch, type Driver } from './useDriverSearch';

const query = graphql`
  query SearchAllDriverScreenQuery(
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

export interface DriverSearchParams {
  /** What is searched for at first. */
  search?: string;
  /** Gets the chosen driver, once the search has gone back. */
  onSelectDriver: (driver: Driver) => void;
}

/** Finds a driver by plate or name. */
export function SearchAllDriverScreen() {
  const { params, goBack } = useRoute<'SearchAllDriverScreen'>();
  const [search, setSearch] = useState(params.search ?? '');
  const drivers = useDriverSearch(query, search);

  function choose(driver: Driver) {
    Keyboard.dismiss();
    goBack();
    params.onSelectDriver(driver);
  }

  return (
    <SearchFrame
      autoFocus={!params.search}
      value={search}
      onSearch={setSearch}
      delay={DRIVER_SEARCH_DELAY}
      placeholder="Nhập biển số xe, tên tài xế"
    >
      {search ? (
        <RowList
          source={drivers}
          emptyText="Không tìm thấy tài xế"
          renderItem={(driver) => <ItemDriver item={driver} onPress={choose} />}
        />
      ) : (
        <EmptyView icon="truck-outline" text="Tìm theo biển số xe hoặc tên tài xế" />
      )}
    </SearchFrame>
  );
}
