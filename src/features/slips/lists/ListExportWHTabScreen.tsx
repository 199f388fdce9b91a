import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListExportWHScreenQuery } from '@/__generated__/ListExportWHScreenQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { Fab } from '@/components/buttons/Fab';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { useListNews } from '@/components/lists/useListNews';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { ActionSheet } from '@/components/sheets/ActionSheet';
import { EmptyView } from '@/components/states/EmptyView';
import { TabView, type TabHandle } from '@/components/tabs/TabView';
import { dateText } from '@/components/utils/dateText';
import { GUIDE_TOTE_DELIVERY } from '@/features/help/shared/guides/GUIDE_TOTE_DELIVERY';
import { useSubmit } from '@/navigation/useSubmit';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { slipSearchOf, type SlipFilter } from '../filter/SlipFilter';
import { SlipListHead } from '../filter/SlipListHead';
import { slipNews } from '../shared/slipNews';
import { EDIT, exportSlipsQuery, type Slip } from '../shared/slipQueries';
import { cancelSlip } from './cancelSlip';
import { ItemExportWH } from './ItemExportWH';
import { ModalLogExport } from './ModalLogExport';

/** The slips that the employee's store sends, on most phones the warehouse's. */
export function ListExportWHTabScreen() {
  const store = useAppSelector(({ user }) => user.store);
  const dispatch = useAppDispatch();
  return (
    <BarFrame
      title="Phiếu xuất hàng"
      guide={GUIDE_TOTE_DELIVERY}
      rightView={<BarButton text="Nhập" onPress={() => dispatch(actions.navImportWHScreen())} />}
    >
      {store ? (
        <ExportSlips key={store.db_id} store={store} />
      ) : (
        <EmptyView icon="store-off-outline" text="Bạn chưa chọn cửa hàng" />
      )}
    </BarFrame>
  );
}

function ExportSlips({ store }: { store: StoreRecord }) {
  const today = useToday();
  const [filter, setFilter] = useState<SlipFilter | null>(null);
  const isFiltered = isFilterSet(filter ?? {});
  const todays = usePagedQuery<ListExportWHScreenQuery>(
    exportSlipsQuery,
    { store_id: store.db_id, created_at_greater_than_equal: today },
    { limit: 10 },
  );
  const search = slipSearchOf(filter);
  const hasDays = Boolean(search.created_at_greater_than_equal || search.created_at_less_than_equal);
  const earlier = usePagedQuery<ListExportWHScreenQuery>(
    exportSlipsQuery,
    {
      store_id: store.db_id,
      ...search,
      // A service may stop where the last day begins. Up to today, yesterday's are there in any case.
      created_at_less_than_equal: hasDays ? search.created_at_less_than_equal : today,
    },
    {
      limit: 10,
      // Today's have a tab of their own; who chooses a day sees what was chosen.
      isShown: ({ created_at }) => hasDays || dateText(created_at, 'YYYY-MM-DD') < today,
    },
  );
  const [logged, setLogged] = useState<Slip | null>(null);
  const [chosen, setChosen] = useState<Slip | null>(null);
  const tabs = useRef<TabHandle>(null);
  const dispatch = useAppDispatch();
  const submit = useSubmit();

  // A slip may stand in both lists, and a list may be of yesterday.
  useListNews(slipNews, todays);
  useListNews(slipNews, earlier);

  const create = () =>
    dispatch(
      actions.navCreateExportWHScreen({
        onCreateSuccess: () => tabs.current?.open(0),
      }),
    );

  const cancel = (slip: Slip) =>
    submit({
      send: () => cancelSlip(store.db_id, slip),
      notice: `Đã huỷ phiếu ${slip.code}`,
      failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
    });

  const actionsOn = (slip: Slip) =>
    [
      {
        right: EDIT,
        text: 'Sửa phiếu hàng',
        onPress: () => dispatch(actions.navCreateExportWHScreen({ warehouseReceiveTransferTracking: slip })),
      },
      {
        right: 'cancelWarehouseReceiveTransferTracking',
        text: 'Huỷ phiếu hàng',
        onPress: () => void cancel(slip),
      },
    ].filter(({ right }) => slip.apiPermissions?.includes(right));

  const renderItem = (slip: Slip) => (
    <ItemExportWH
      slip={slip}
      onPressItem={() => dispatch(actions.navExportChildScreen({ parentExport: slip }))}
      onPressDriver={() => setLogged(slip)}
      onPressAction={actionsOn(slip).length > 0 ? () => setChosen(slip) : undefined}
    />
  );

  return (
    <View style={styles.page}>
      <TabView
        ref={tabs}
        tabs={[
          {
            title: 'Trong ngày',
            content: (
              <PagedList
                source={todays}
                renderItem={renderItem}
                empty={
                  <EmptyView
                    icon="truck-outline"
                    text={'Bắt đầu công việc ngày mới của bạn cùng\nTalvenoria'}
                    action={<Button text="Tạo phiếu xuất hàng" onPress={create} />}
                  />
                }
              />
            ),
          },
          {
            title: 'Trước đó',
            content: (
              <>
                <SlipListHead
                  isFiltered={isFiltered}
                  onFilter={() =>
                    dispatch(actions.navFilterExportWHScreen({ filterData: filter, onFilter: setFilter }))
                  }
                />
                <PagedList
                  source={earlier}
                  renderItem={renderItem}
                  emptyIcon="truck-outline"
                  emptyText={
                    isFiltered
                      ? 'Không có phiếu nào phù hợp với bộ lọc'
                      : 'Bạn không có phiếu xuất hàng nào!!!'
                  }
                />
              </>
            ),
          },
        ]}
      />
      <Fab icon="plus" label="Tạo phiếu xuất hàng" onPress={create} />
      {logged ? <ModalLogExport slip={logged} onClose={() => setLogged(null)} /> : null}
      {chosen ? (
        <ActionSheet
          visible
          closesBeside={false}
          cancelText="Cancel"
          title={chosen.code ?? undefined}
          actions={actionsOn(chosen)}
          onClose={() => setChosen(null)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
