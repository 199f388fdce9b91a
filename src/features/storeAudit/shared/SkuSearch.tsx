import { SearchField } from '@/components/lists/SearchField';
import { isNarrowed } from '@/features/stockCount/shared/isNarrowed';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { AuditFilterParams } from '../filter/AuditFilterScreen';

/** Above a list of an audit's products: a search for their codes, and the way to the whole filter. */
export function SkuSearch(params: AuditFilterParams) {
  const { filter, onFilter } = params;
  const dispatch = useAppDispatch();
  return (
    <SearchField
      value={filter.sku}
      onSearch={(sku) => onFilter({ ...filter, sku })}
      delay={null}
      placeholder="Nhập mã SKU cần tìm"
      onFilter={(sku) =>
        dispatch(
          actions.navChangeScreen({
            screenName: 'FILTER_CHECK_SUM_SCREEN',
            ...params,
            filter: { ...filter, sku },
          }),
        )
      }
      isFiltered={isNarrowed(filter)}
    />
  );
}
