import { useState } from 'react';

import { isFilterSet } from '@/components/filters/isFilterSet';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { useSliceList } from '@/components/lists/useSliceList';
import { cashNews } from '@/data/calls/cashNews';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { forSession } from '@/data/forSession';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { GUIDE_CASH } from '@/features/help/shared/guides/GUIDE_CASH';
import { actions } from '@/store/actions';
import type { CashCollection, CashListFilter } from '@/store/cash/CashCollection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CancelDialog } from '../CancelDialog';
import { canCancel, type CashUser } from '../cashTexts';
import { ModalDiffFromAx } from '../comparison/ModalDiffFromAx';
import { CashCollectionCard } from './CashCollectionCard';

const PAGE = 5;
const overseers = ['quản lý khu vực', 'area sales manager'];
const findUser = forSession(() => GetMeApi());

interface OrdersProps {
  user: CashUser;
  filter: CashListFilter | null;
}

function Orders({ user, filter }: OrdersProps) {
  const [compared, setCompared] = useState<CashCollection | null>(null);
  /** Here, for its card may go when the list loads again. */
  const [cancelled, setCancelled] = useState<CashCollection | null>(null);
  const slice = useAppSelector(({ cashReducer }) => cashReducer);
  const dispatch = useAppDispatch();
  const list = useSliceList(slice, {
    question: { limit: PAGE, filter },
    open: () => dispatch(actions.cashReset({ key: 'initList', value: true })),
    close: () => dispatch(actions.cashReset({ key: 'state' })),
    request: (page) => dispatch(actions.cashGetListRequest(page)),
    restart: () => dispatch(actions.cashRefreshDataHandle()),
  });
  // An order that has changed may belong elsewhere in the list, or not into it any more.
  useNews(cashNews, (changed) => {
    list.refresh();
    if (changed && changed.id === cancelled?.id) setCancelled(changed);
  });
  const isWhole = list.isWhole || list.rows.length >= (slice.total ?? Infinity);
  return (
    <>
      <PagedList
        source={{ ...list, isWhole, loadNext: () => !isWhole && list.loadNext() }}
        emptyIcon="cash-multiple"
        renderItem={(order) => (
          <CashCollectionCard
            cashCollect={order}
            user={user}
            onPressWatchDiffAx={() => setCompared(order)}
            onPressCancel={() => setCancelled(order)}
            onPressDetailReceipt={() =>
              dispatch(
                actions.navChangeScreen({
                  screenName: 'CASH_COLLECT_DETAIL_SCREEN',
                  ...order,
                  userGetMe: user,
                }),
              )
            }
          />
        )}
      />
      {cancelled && canCancel(user, cancelled) ? (
        <CancelDialog placeholder="Nêu lý do huỷ đơn" order={cancelled} onClose={() => setCancelled(null)} />
      ) : null}
      {compared ? <ModalDiffFromAx order={compared} onRequestClose={() => setCompared(null)} /> : null}
    </>
  );
}

/** The hand-overs of the store's cash, the way to a new one, and what became of the others. */
export function CashCollectionListScreen() {
  const [filter, setFilter] = useState<CashListFilter | null>(null);
  const me = useCallQuery(findUser, {});
  const position = useAppSelector(({ user }) => user.position);
  const dispatch = useAppDispatch();

  return (
    <BarFrame
      title="Đơn thu hộ "
      guide={GUIDE_CASH}
      rightView={
        overseers.includes(position?.toLowerCase() ?? '') ? null : (
          <BarButton
            text="Tạo đơn"
            onPress={() =>
              dispatch(
                actions.navChangeScreen({
                  screenName: 'CASH_CREATE_NEW_SCREEN',
                  user: me.data,
                }),
              )
            }
          />
        )
      }
    >
      <SearchField
        isNumeric
        value={filter?.search ?? ''}
        onSearch={(search) => setFilter((last) => ({ ...last, search: search || undefined }))}
        placeholder="Tìm kiếm mã đơn"
        isFiltered={isFilterSet({ ...filter, search: undefined })}
        onFilter={() =>
          dispatch(
            actions.navChangeScreen({
              screenName: 'COLLECT_ITEM_FILTER_SCREEN',
              filter,
              // The number in the search field stays in force, unless everything is put back.
              onFilterPress: (chosen: CashListFilter | null) =>
                setFilter((last) => chosen && { ...chosen, search: last?.search }),
            }),
          )
        }
      />
      {me.data ? (
        <Orders user={me.data} filter={filter} />
      ) : (
        <PagedList source={listOfQuery<CashCollection>(me, [])} renderItem={() => null} />
      )}
    </BarFrame>
  );
}
