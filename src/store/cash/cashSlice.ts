import type { cashOrderQuery } from '@/__generated__/cashOrderQuery.graphql';

import { createActionGroup, payload } from '../kit/createActionGroup';
import type { FieldChange } from '../kit/resetByKey';
import { createListSlice, emptyList, type ListSliceState } from '../lists/createListSlice';
import type { OutcomeRecord } from '../OutcomeRecord';
import type { RestAnswer } from '../RestAnswer';
import type { StoreRecord } from '../user/Employee';
import type {
  CashCollection,
  CashCompletion,
  CashDriver,
  CashListPage,
  CashPartner,
  NewCashCollection,
} from './CashCollection';

type CashOrder = Pick<CashCollection, 'id' | 'status'>;

/**
 * How the screen that changed an order learns of the outcome: once, with the service's answer, or with null when
 * there is none. `message` says why it was not done; null without a message: the session's dialog is up.
 */
interface Reported<Answer> {
  onCheckResult?: (answer: Answer | null, message?: string) => void;
}

interface CashPage {
  cashCollections?: readonly CashCollection[] | null;
  pagination?: { currentPage?: number; total?: number };
}

export interface CashState extends ListSliceState<CashCollection> {
  isLoadingDetail: boolean;
  seachData: readonly CashCollection[];
  statusSelected: number;
  storeSelected: StoreRecord | null;
  showModalFilter: boolean;
  detail: NonNullable<cashOrderQuery['response']['order']> | null;
  /** The couriers who may take an order. */
  partners: readonly CashPartner[];
  isLoadingPartners: boolean;
  pagePartners: number;
  /** The list of orders below keeps an outcome of its own. */
  errorPartners: OutcomeRecord | null;
  /** How many orders match the list's filter. */
  total?: number;
  /** The order that was changed last. */
  order?: CashOrder;
}

export const cashGroup = createActionGroup('Cash', {
  cashReset: ['CASH_RESET_STATE_BY_KEY', payload<FieldChange<CashState>>],
  cashGetListRequest: ['CASH_GET_LIST_REQUEST', payload<CashListPage>],
  cashGetListSuccess: ['CASH_GET_LIST_SUCCESS', payload<{ data: CashPage }>],
  cashGetListFailure: ['CASH_GET_LIST_FAILURE', payload<{ data: string }>],
  cashRefreshDataHandle: ['CASH_GET_LIST_REFRESHING'],
  cashOnClearSearch: ['CASH_GET_LIST_ON_CLEAR_SEARCHKEY'],
  cashOnChangeText: ['CASH_GET_LIST_ON_CHANGE_TEXT', payload<{ value: string }>],
  cashOnFilter: ['CASH_GET_LIST_ON_FILTER', payload<Partial<CashState>>],
  cashGetListOnFilter: ['CASH_GET_LIST_ON_FILTER', payload<Partial<CashState>>],
  cashDelFilter: ['CASH_DEL_FILTER'],
  cashGetDetailRequest: ['CASH_GET_DETAIL_REQUEST', payload<{ id: number }>],
  cashGetDetailSuccess: ['CASH_GET_DETAIL_SUCCESS', payload<{ data: CashState['detail'] }>],
  cashGetDetailFailure: ['CASH_GET_DETAIL_FAILURE', payload<{ data: string }>],
  cashCancelRequest: [
    'CASH_CANCEL_REQUEST',
    payload<{ id: number; input: { reason: string } } & Reported<RestAnswer>>,
  ],
  cashCancelSuccess: ['CASH_CANCEL_SUCCESS', payload<{ data: CashOrder }>],
  cashCancelFailure: ['CASH_CANCEL_FAILURE', payload<{ data: string }>],
  cashCreateRequest: ['CASH_CREATE_REQUEST', payload<{ input: NewCashCollection } & Reported<RestAnswer>>],
  cashCreateSuccess: ['CASH_CREATE_SUCCESS', payload<{ data: CashOrder }>],
  cashCreateFailure: ['CASH_CREATE_FAILURE', payload<{ data: string }>],
  cashCreateCompleteRequest: [
    'CASH_CREATE_COMPLETE_REQUEST',
    payload<{ input: NewCashCollection } & Reported<unknown>>,
  ],
  cashCreateCompleteSuccess: ['CASH_CREATE_COMPLETE_SUCCESS', payload<{ data: CashOrder }>],
  cashCreateCompleteFailure: ['CASH_CREATE_COMPLETE_FAILURE', payload<{ data: string }>],
  cashContinueCompleteRequest: [
    'CASH_CONTINUE_COMPLETE_REQUEST',
    payload<{ id: number; input: CashCompletion } & Reported<RestAnswer>>,
  ],
  cashContinueCompleteSuccess: ['CASH_CONTINUE_COMPLETE_SUCCESS', payload<{ data: CashOrder }>],
  cashContinueCompleteFailure: ['CASH_CONTINUE_COMPLETE_FAILURE', payload<{ data: string }>],
  cashGetPartnersRequest: ['CASH_GET_PARTNER_REQUEST', payload<{ page?: number; limit?: number }>],
  cashGetPartnersSuccess: ['CASH_GET_PARTNER_SUCCESS', payload<{ data: readonly CashPartner[] }>],
  cashGetPartnersFailure: ['CASH_GET_PARTNER_FAILURE', payload<{ data: string }>],
  searchCashRequest: ['SEARCH_CASH_REQUEST'],
  searchCashFailure: ['SEARCH_CASH_FAILURE'],
  searchCashSuccess: ['SEARCH_CASH_SUCCESS'],
  resetSearchCashRequest: ['RESET_SEARCH_CASH_REQUEST'],
  markIssuedOrderRequest: [
    'MARK_ISSUED_ORDER_REQUEST',
    payload<{ id: number; input: { reason: string } } & Reported<unknown>>,
  ],
  markIssuedOrderFailure: ['MARK_ISSUED_ORDER_FAILURE', payload<{ data: string }>],
  markIssuedOrderSuccess: ['MARK_ISSUED_ORDER_SUCCESS', payload<{ data: CashOrder }>],
  addDriverRequest: ['ADD_DRIVER_REQUEST', payload<{ input: CashDriver } & Reported<unknown>>],
});

const initialState: CashState = {
  ...emptyList,
  limit: 5,
  page: 1,
  searchKey: '',
  isLoadingDetail: false,
  seachData: [],
  statusSelected: -1,
  storeSelected: null,
  showModalFilter: false,
  detail: null,
  partners: [],
  isLoadingPartners: false,
  pagePartners: 0,
  errorPartners: null,
};

const list = createListSlice(initialState);

const changed = (state: CashState, { data: order }: { data: CashOrder }): CashState => ({
  ...state,
  order,
  error: null,
});

const notChanged = (state: CashState, { data: message }: { data: string }): CashState => ({
  ...state,
  error: { hasError: true, message },
});

export const cashReducer = cashGroup.createSlice<CashState>(initialState, {
  CASH_RESET_STATE_BY_KEY: list.reset,
  CASH_GET_LIST_REQUEST: list.request,
  CASH_GET_LIST_SUCCESS: (state, { data: { cashCollections, pagination } }) =>
    list.success(
      state,
      { data: cashCollections ?? [], page: pagination?.currentPage ?? 1 },
      { total: pagination?.total ?? 0 },
    ),
  CASH_GET_LIST_FAILURE: list.failure,
  CASH_GET_LIST_REFRESHING: list.restart,
  CASH_GET_LIST_ON_FILTER: list.filter,
  CASH_DEL_FILTER: list.restart,
  CASH_GET_PARTNER_REQUEST: (state) => ({ ...state, isLoadingPartners: true, errorPartners: null }),
  CASH_GET_PARTNER_SUCCESS: (state, { data: partners }) => ({
    ...state,
    isLoadingPartners: false,
    partners,
    pagePartners: partners.length > 0 ? state.page + 1 : state.page,
    errorPartners: { hasError: false },
  }),
  CASH_GET_PARTNER_FAILURE: (state, { data: message }) => ({
    ...state,
    isLoadingPartners: false,
    errorPartners: { hasError: true, message },
  }),
  CASH_GET_DETAIL_REQUEST: (state) => ({ ...state, isLoadingDetail: true, emptyData: false, error: null }),
  CASH_GET_DETAIL_SUCCESS: (state, { data: detail }) => ({
    ...state,
    isLoadingDetail: false,
    detail,
    error: null,
  }),
  CASH_GET_DETAIL_FAILURE: (state, failure) => ({ ...notChanged(state, failure), isLoadingDetail: false }),
  CASH_CANCEL_SUCCESS: changed,
  CASH_CREATE_SUCCESS: changed,
  CASH_CREATE_COMPLETE_SUCCESS: changed,
  CASH_CREATE_COMPLETE_FAILURE: notChanged,
  CASH_CONTINUE_COMPLETE_SUCCESS: changed,
  MARK_ISSUED_ORDER_SUCCESS: changed,
  MARK_ISSUED_ORDER_FAILURE: notChanged,
});

/** What a later run of the app may still use: the couriers. The list starts anew. */
export const restoreCash = ({ partners }: CashState): CashState => ({ ...initialState, partners });
