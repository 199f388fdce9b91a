import { useState, type ReactElement } from 'react';

import { ListHead } from '@/components/lists/ListHead';
import { PagedList } from '@/components/lists/PagedList';
import { isNarrowed } from '@/features/stockCount/shared/isNarrowed';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ALL_PRODUCTS, NO_FILTER, REQUIRED_PRODUCTS, type AuditFilter } from '../shared/AuditFilter';
import { AuditProductCard } from '../shared/AuditProductCard';
import type { CurrentAudit } from '../shared/CurrentAudit';
import { useAuditProducts } from '../shared/useAuditProducts';
import { useOpenAuditProduct } from '../shared/useOpenAuditProduct';

interface Props {
  audit: CurrentAudit | undefined;
  /** Scrolls away with the products. */
  header?: ReactElement;
}

/** The products of the current audit, to count or to look at. */
export function AuditProducts({ audit, header }: Props) {
  const [filter, setFilter] = useState<AuditFilter>({ ...NO_FILTER, group: ALL_PRODUCTS });
  const products = useAuditProducts(filter, {
    is_required_audit: filter.group?.id === REQUIRED_PRODUCTS.id,
    skip: !audit,
  });
  const dispatch = useAppDispatch();
  const openProduct = useOpenAuditProduct();
  if (!audit) return header;
  const head = (
    <>
      {header}
      <ListHead
        title="Danh sách SKU"
        isFiltered={isNarrowed(filter) || filter.group === REQUIRED_PRODUCTS}
        onFilter={() =>
          dispatch(
            actions.navChangeScreen({
              screenName: 'FILTER_CHECK_SUM_SCREEN',
              audit,
              filter,
              onFilter: setFilter,
            }),
          )
        }
      />
    </>
  );
  return (
    <>
      {header ? null : head}
      <PagedList
        source={products}
        header={header && head}
        emptyText="Không có sản phẩm"
        renderItem={(product) => (
          <AuditProductCard
            product={product}
            state={product}
            onPress={() => void openProduct({ product_id: product.db_id }, { listed: product })}
          />
        )}
      />
    </>
  );
}
