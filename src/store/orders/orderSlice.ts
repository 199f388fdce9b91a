import type { getOrdersQuery } from '@/__generated__/getOrdersQuery.graphql';

import { createActionGroup, payload } from '../kit/createActionGroup';
import type { FieldChange } from '../kit/resetByKey';
import type { RowOf } from '../kit/RowOf';
import { createListSlice, emptyList, type ListSliceState } from '../lists/createListSlice';
import type { OutcomeRecord } from '../OutcomeRecord';
import type { StoreRecord } from '../user/Employee';

export type PrescriptionOrder = RowOf<getOrdersQuery, 'appPrescriptionOrder'>;

export const noFilter = {
  storeSelected: null,
  employee_id: null,
  receipt_id_like: null,
  created_at_greater_than: null,
  created_at_less_than: null,
  prescription_date_greater_than: null,
  prescription_date_less_than: null,
  sku: null,
};

export type OrderFilter = {
  storeSelected: StoreRecord | null;
  /** Only the orders of this employee. */
  employee_id: number | null;
} & Record<Exclude<keyof typeof noFilter, 'storeSelected' | 'employee_id'>, string | null>;

const noCounts = {
  countAll: 0,
  countApproved: 0,
  countPending: 0,
  countChecked: 0,
  countCompleted: 0,
  countCancelled: 0,
};

type Counts = typeof noCounts;

export interface OrderState extends ListSliceState<PrescriptionOrder>, OrderFilter, Counts {
  /** The status tab; -1 is all of them. */
  statusSelected: number;
  /** An order was created; the list then starts again. */
  errorCreate: OutcomeRecord | null;
  showModalFilter: boolean;
  detail: PrescriptionOrder | null;
  /** Apart from the list's own flag: the list may still be loading under an opened order. */
  isLoadingDetail: boolean;
  /** The opened order did not come. The list below has nothing to do with it. */
  errorDetail: OutcomeRecord | null;
}

type CountRecords = { [Name in keyof Counts]?: { readonly count: number } | null };

export const orderGroup = createActionGroup('Order', {
  orderReset: ['ORDER_RESET_STATE_BY_KEY', payload<FieldChange<OrderState>>],
  orderGetListRequest: ['ORDER_GET_LIST_REQUEST', payload<getOrdersQuery['variables']>],
  orderGetListSuccess: [
    'ORDER_GET_LIST_SUCCESS',
    payload<{ data: readonly PrescriptionOrder[] } & CountRecords>,
  ],
  orderGetListFailure: ['ORDER_GET_LIST_FAILURE', payload<{ data: string }>],
  orderRefreshDataHandle: ['ORDER_GET_LIST_REFRESHING'],
  orderOnClearSearch: ['ORDER_GET_LIST_ON_CLEAR_SEARCHKEY'],
  orderOnChangeText: ['ORDER_GET_LIST_ON_CHANGE_TEXT', payload<{ value: string }>],
  orderOnFilter: ['ORDER_GET_LIST_ON_FILTER', payload<Partial<OrderFilter>>],
  orderDelFilter: ['ORDER_DEL_FILTER'],
  orderGetDetailRequest: ['ORDER_GET_DETAIL_REQUEST', payload<{ id: number }>],
  orderGetDetailSuccess: ['ORDER_GET_DETAIL_SUCCESS', payload<{ data?: PrescriptionOrder }>],
  orderGetDetailFailure: ['ORDER_GET_DETAIL_FAILURE', payload<{ data: string }>],
});

const initialState: OrderState = {
  ...emptyList,
  searchKey: '',
  statusSelected: -1,
  errorCreate: null,
  showModalFilter: false,
  detail: null,
  isLoadingDetail: false,
  errorDetail: null,
  ...noFilter,
  ...noCounts,
};

const list = createListSlice(initialState);

const countsOf = (records: CountRecords) =>
  Object.fromEntries(
    Object.keys(noCounts).map((name) => [name, records[name as keyof Counts]?.count ?? 0]),
  ) as Counts;

export const orderReducer = orderGroup.createSlice<OrderState>(initialState, {
  ORDER_RESET_STATE_BY_KEY: list.reset,
  ORDER_GET_LIST_REQUEST: list.request,
  ORDER_GET_LIST_SUCCESS: (state, { data, ...counts }) => list.success(state, { data }, countsOf(counts)),
  ORDER_GET_LIST_FAILURE: list.failure,
  ORDER_GET_LIST_REFRESHING: list.restart,
  ORDER_GET_LIST_ON_CLEAR_SEARCHKEY: list.clearSearch,
  ORDER_GET_LIST_ON_CHANGE_TEXT: list.changeText,
  ORDER_GET_LIST_ON_FILTER: list.filter,
  ORDER_DEL_FILTER: (state) => list.filter(state, noFilter),
  // The order that was open before must not stand in for the one that is on its way.
  ORDER_GET_DETAIL_REQUEST: (state) => ({
    ...state,
    isLoadingDetail: true,
    detail: null,
    errorDetail: null,
  }),
  ORDER_GET_DETAIL_SUCCESS: (state, { data }) => ({
    ...state,
    isLoadingDetail: false,
    detail: data ?? null,
  }),
  ORDER_GET_DETAIL_FAILURE: (state, { data: message }) => ({
    ...state,
    isLoadingDetail: false,
    errorDetail: { hasError: true, message },
  }),
});
