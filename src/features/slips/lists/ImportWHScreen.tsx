import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ImportWHScreenQuery } from '@/__generated__/ImportWHScreenQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { IconText } from '@/components/details/IconText';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { useListNews } from '@/components/lists/useListNews';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { Colors } from '@/config/theme/Colors';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { slipSearchOf, type SlipFilter } from '../filter/SlipFilter';
import { SlipListHead } from '../filter/SlipListHead';
import { slipNews } from '../shared/slipNews';
import { SlipPartCard } from '../shared/SlipPartCard';
import { importSlipsQuery, type ImportSlip } from '../shared/slipQueries';
import { completeSlip } from './completeSlip';

/** What comes to the employee's store. Who has received it says so here. */
export function ImportWHScreen() {
  const { goBack } = useRoute<'ImportWHScreen'>();
  const store = useAppSelector(({ user }) => user.store);
  const [filter, setFilter] = useState<SlipFilter | null>(null);
  const isFiltered = isFilterSet(filter ?? {});
  const slips = usePagedQuery<ImportWHScreenQuery, 'warehouseReceiveTransferTracking'>(
    importSlipsQuery,
    { store_id: store?.db_id, ...slipSearchOf(filter) },
    { field: 'warehouseReceiveTransferTracking', limit: 10, skip: !store },
  );
  useListNews(slipNews, slips);
  const count = slips.beside?.countWarehouseReceiveTransferTracking?.count;
  const dispatch = useAppDispatch();
  const submit = useSubmit();

  const complete = (slip: ImportSlip) =>
    submit({
      send: () => (store ? completeSlip(store.db_id, slip) : undefined),
      notice: `Đã nhận phiếu ${slip.code}`,
      failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
    });

  return (
    <BarFrame title="Phiếu nhập hàng" rightView={<BarButton text="Xuất" onPress={goBack} />}>
      {store ? (
        <>
          <SlipListHead
            count={count}
            isFiltered={isFiltered}
            onFilter={() =>
              dispatch(actions.navFilterImportWHScreen({ filterData: filter, onFilter: setFilter }))
            }
          />
          <PagedList
            source={slips}
            emptyIcon="truck-outline"
            emptyText={
              isFiltered ? 'Không có phiếu nào phù hợp với bộ lọc' : 'Cửa hàng chưa có phiếu nhập hàng nào'
            }
            renderItem={(slip) => (
              <SlipPartCard
                code={slip.code}
                part={slip}
                footer={
                  slip.apiPermissions?.includes('completeWarehouseReceiveTransferTracking') ? (
                    <Button
                      look="compact"
                      outlined
                      color={Colors.primaryKeyColor}
                      materialIcon="check-circle"
                      text="Xác nhận"
                      style={styles.complete}
                      onPress={() => void complete(slip)}
                    />
                  ) : null
                }
              >
                <IconText materialIcon="truck-outline" text={slip.shipper?.name ?? 'Chưa có shipper nào'} />
              </SlipPartCard>
            )}
          />
        </>
      ) : (
        <EmptyView icon="store-off-outline" text="Bạn chưa chọn cửa hàng" />
      )}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  complete: { alignSelf: 'flex-end' },
});
