import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton } from '@/components/buttons/FilterButton';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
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
        <Text role="heading" face="demiBold" size={FontSizes.h18} color={Colors.dark}>
          Danh sách SKU
        </Text>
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
