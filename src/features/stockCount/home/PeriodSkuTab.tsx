import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton } from '@/components/buttons/FilterButton';
import { Title } from '@/components/Title';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { CountPeriod } from '../CountPeriod';
import { CountLineList } from '../lines/CountLineList';
import { NO_FILTER } from '../lines/CountFilter';
import { isNarrowed } from '../shared/isNarrowed';

/** The products of the current period. */
export function PeriodSkuTab({ period }: { period: CountPeriod }) {
  const [filter, setFilter] = useState(NO_FILTER);
  const dispatch = useAppDispatch();
  return (
    <>
      <View style={styles.head}>
        <Title role="heading" size={FontSizes.h18}>
          Danh sách SKU
        </Title>
        <FilterButton
          isOn={isNarrowed(filter)}
          onPress={() => dispatch(actions.navFilter({ filter, period, callBack: setFilter }))}
        />
      </View>
      <CountLineList period={period} filter={filter} />
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pageInset,
    paddingTop: 8,
  },
});
