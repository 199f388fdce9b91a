/*
 * Ties the order state in the store to the paged list and to the controls that narrow it. The
 * controls only dispatch; the changed state comes back through the selector, forms a new
 * `question`, and so restarts the list.
 */
import { useSliceList } from '@/components/lists/useSliceList';
import { useOnChange } from '@/components/utils/useOnChange';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { PrescriptionFilterValues } from '../shared/PrescriptionFilterModal';
import { statusOrder } from './statusOrder';

/** The list of orders, with all that narrows it. It starts again when any of that changes, and after a new order. */
export function usePrescriptionOrders() {
  const orders = useAppSelector((state) => state.order);
  const ownId = useAppSelector((state) => state.user.db_id);
  const dispatch = useAppDispatch();
  const { employee_id, storeSelected, searchKey = '', statusSelected } = orders;
  // Dates and codes are gathered once because they go both into the question to the service and
  // into the filter that the user sees, which must agree.
  const dates = {
    created_at_greater_than: orders.created_at_greater_than,
    created_at_less_than: orders.created_at_less_than,
    prescription_date_greater_than: orders.prescription_date_greater_than,
    prescription_date_less_than: orders.prescription_date_less_than,
  };
  const codes = { receipt_id_like: orders.receipt_id_like, sku: orders.sku };

  // The selected tab is kept as a key but asked for by its `type`: key 1 asks for 'Checked', key
  // -1 for null, which is all. Without a chosen store, 0 is sent.
  const source = useSliceList(orders, {
    question: {
      limit: orders.limit,
      status: statusOrder.find(({ key }) => key === statusSelected)?.type,
      name_like: searchKey,
      employee_store_id: storeSelected?.db_id ?? 0,
      employee_id,
      ...codes,
      ...dates,
    },
    open: () => dispatch(actions.orderReset({ key: 'initList', value: true })),
    close: () => dispatch(actions.orderReset({ key: 'state' })),
    request: (page) => dispatch(actions.orderGetListRequest(page)),
    restart: () => dispatch(actions.orderRefreshDataHandle()),
  });

  // Only an outcome that says there was no error renews the list; a failed order or a cleared
  // outcome leaves it as it is.
  useOnChange(orders.errorCreate, (outcome) => {
    if (outcome?.hasError === false) source.renew();
  });

  return {
    source,
    counts: orders,

    status: statusSelected,
    chooseStatus: (value: number) => dispatch(actions.orderReset({ key: 'statusSelected', value })),

    search: searchKey,
    searchFor: (value: string) => dispatch(actions.orderOnChangeText({ value })),

    filter: { storeSelected, isMine: employee_id !== null, ...codes, ...dates },
    // The state has no `isMine`: it is kept as the user's own `db_id` in `employee_id`, with null
    // for everybody's orders. An emptied receipt field becomes null as well.
    applyFilter: ({ isMine, ...filter }: PrescriptionFilterValues) =>
      dispatch(
        actions.orderOnFilter({
          ...filter,
          receipt_id_like: filter.receipt_id_like || null,
          employee_id: isMine ? (ownId ?? null) : null,
        }),
      ),
    clearFilter: () => dispatch(actions.orderDelFilter()),
  };
}
