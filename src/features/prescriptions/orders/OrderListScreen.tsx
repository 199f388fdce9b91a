/*
 * Lists the recorded prescriptions with a search and a filter that live in this screen, not in the
 * store. Both feed the variables of `usePagedList`, which loads pages through `GetOrdersApi`.
 * Photos lead to the creation screen and cards to the detail screen.
 */
import { useState } from 'react';

import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { noFilter } from '@/store/orders/orderSlice';

import { GetOrdersApi, type PrescriptionQuery, type PrescriptionRecord } from '../prescriptionApi';
import { PrescriptionCard } from '../shared/PrescriptionCard';
import type { PrescriptionFilterValues } from '../shared/PrescriptionFilterModal';
import { PrescriptionListFrame } from '../shared/PrescriptionListFrame';

/**
 * Serves both as the first filter and as the one that a reset returns to, so the two cannot
 * differ.
 */
const everything: PrescriptionFilterValues = { ...noFilter, isMine: false };

/** The prescriptions that stores have recorded, the newest first. */
export function OrderListScreen() {
  // This service knows people by `employee_id`, whereas the older orders are filtered by the
  // user's `db_id`.
  const employeeId = useAppSelector((state) => state.user.employee_id);
  const [filter, setFilter] = useState(everything);
  const [search, setSearch] = useState('');
  const dispatch = useAppDispatch();

  // Page and limit are left out of the variables because the list adds them itself. The filter's
  // fields are renamed for this service: what the shared filter calls `receipt_id_like` is sent as
  // `order_number`. `employee_id` is null unless only the user's own are wanted.
  const list = usePagedList<PrescriptionRecord, Omit<PrescriptionQuery, 'page' | 'limit'>>({
    loadPage: GetOrdersApi,
    limit: 50,
    keyOf: ({ uid }) => uid,
    variables: {
      store_code: filter.storeSelected?.code,
      order_number: filter.receipt_id_like,
      from_created_at: filter.created_at_greater_than,
      to_created_at: filter.created_at_less_than,
      from_prescription_date: filter.prescription_date_greater_than,
      to_prescription_date: filter.prescription_date_less_than,
      sku: filter.sku,
      employee_id: filter.isMine ? employeeId : null,
      search,
    },
  });

  return (
    <PrescriptionListFrame
      search={search}
      onSearch={setSearch}
      searchDelay={1000}
      filter={filter}
      onFilter={setFilter}
      onClearFilter={() => {
        // The search is held apart from the filter, so it has to be emptied here as well.
        setSearch('');
        setFilter(everything);
      }}
      onPhoto={(image) =>
        dispatch(
          actions.navChangeScreen({
            screenName: 'ORDER_CREATE_NEW_SCREEN',
            image,
            onRefresh: list.refresh,
          }),
        )
      }
    >
      <PagedList
        source={list}
        emptyText="Không có đơn thuốc"
        renderItem={({ uid, image, customer, order_number, store_code, created_at }) => (
          <PrescriptionCard
            photo={image}
            customer={customer?.name}
            phone={customer?.phone}
            orderNumber={order_number}
            storeCode={store_code}
            createdAt={created_at}
            onPress={() => dispatch(actions.navChangeScreen({ screenName: 'ORDER_DETAIL_NEW_SCREEN', uid }))}
          />
        )}
      />
    </PrescriptionListFrame>
  );
}
