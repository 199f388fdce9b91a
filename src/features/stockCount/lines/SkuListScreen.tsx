import { useState } from 'react';

import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { SearchField } from '@/components/lists/SearchField';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { CountPeriod } from '../CountPeriod';
import { isNarrowed } from '../shared/isNarrowed';
import { NO_FILTER } from './CountFilter';
import { CountLineList } from './CountLineList';

export interface SkuListParams {
  storeCheckInventory: CountPeriod;
}

/** The products of one period, to be searched by their SKU. */
export function SkuListScreen() {
  const { storeCheckInventory: period } = useRoute<'SkuListScreen'>().params;
  const [filter, setFilter] = useState(NO_FILTER);
  const dispatch = useAppDispatch();
  return (
    <ScreenFrame title={`Danh sách SKU - ${period.code}`}>
      <SearchField
        value={filter.sku}
        onSearch={(sku) => setFilter({ ...filter, sku })}
        delay={null}
        placeholder="Nhập mã SKU cần tìm"
        onFilter={(sku) =>
          dispatch(actions.navFilter({ filter: { ...filter, sku }, period, callBack: setFilter }))
        }
        isFiltered={isNarrowed(filter)}
      />
      <CountLineList period={period} filter={filter} />
    </ScreenFrame>
  );
}
