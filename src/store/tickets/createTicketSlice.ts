import { createGroupFamily } from '../kit/createGroupFamily';
import { payload } from '../kit/createActionGroup';
import type { FieldChange } from '../kit/resetByKey';
import { createListSlice, emptyList } from '../lists/createListSlice';
import type { ListFilters } from '../user/ticketFilter';
import type { RequestTicketDetail, RequestTicketRow, RequestTicketState } from './RequestTicketState';

/** One page of a list; the kinds of tickets search and filter by different fields. */
export interface TicketPageRequest {
  page: number;
  limit: number;
  status: 'New' | 'Informed_Contractor' | 'Completed' | 'Cancelled' | 'Store_Confirm' | null;
  category_id: number;
  store_id: readonly number[];
  search?: string;
  is_expired?: boolean;
  code_like?: string;
  created_at_greater_than_equal?: string | null;
  created_at_less_than_equal?: string | null;
  feedbacked?: boolean;
}

export interface TicketEdit {
  request: number;
  category: number | null;
  promise_time: string;
  /** Null leaves it as it is. */
  note: string | null;
  /** Null leaves it as it is. */
  priority: number | null;
}

const ticketGroup = createGroupFamily({
  resetStateByKey: ['REQUEST_RESET_STATE_BY_KEY', payload<FieldChange<RequestTicketState>>],
  getListRequest: ['REQUEST_GETLIST_REQUEST', payload<TicketPageRequest>],
  getListSuccess: ['REQUEST_GETLIST_SUCCESS', payload<{ data: readonly RequestTicketRow[] }>],
  getListFailure: ['REQUEST_GETLIST_FAILURE', payload<{ data: string }>],
  refreshDataHandle: ['REQUEST_GETLIST_REFRESHING'],
  onClearSearch: ['REQUEST_GETLIST_ON_CLEAR_SEARCHKEY'],
  onChangeText: ['REQUEST_GETLIST_ON_CHANGE_TEXT', payload<{ value: string }>],
  onFilter: ['REQUEST_GETLIST_ON_FILTER', payload<Partial<ListFilters> & { isFilter?: boolean }>],
  getDetailRequest: ['REQUEST_DETAIL_REQUEST', payload<{ id: number }>],
  getDetailSuccess: ['REQUEST_DETAIL_SUCCESS', payload<{ data?: RequestTicketDetail }>],
  getDetailFailure: ['REQUEST_DETAIL_FAILURE', payload<{ data: string }>],
  editRequestRequest: ['REQUEST_EDIT_REQUEST', payload<TicketEdit>],
  editRequestSuccess: [
    'REQUEST_EDIT_SUCCESS',
    payload<{ request: number; data?: { name: string; db_id: number } | null }>,
  ],
  editRequestFailure: ['REQUEST_EDIT_FAILURE', payload<{ request: number; data: string }>],
  createRequestSuccess: ['REQUEST_CREATE_SUCCESS'],
});

export type TicketGroup = ReturnType<typeof ticketGroup>['common'];

const noTickets: RequestTicketState = {
  ...emptyList,
  initComponent: false,
  detail: null,
  showModal: false,
  statusSelected: -1,
  searchKey: '',
  isApplySearchKey: false,
  showModalFilter: false,
  cateSelected: null,
  errorCreate: null,
  errorProgress: null,
  errorComplete: null,
  errorDetail: null,
  isApplyFilter: false,
};

/** The actions and the state of one kind of request ticket; the patterns tell its names from the others'. */
export function createTicketSlice<
  const CreatorName extends `${string}*${string}`,
  const TypeName extends `${string}*${string}`,
>(creatorName: CreatorName, typeName: TypeName, ownFields: Partial<RequestTicketState>) {
  const group = ticketGroup('Request', creatorName, typeName);
  const initialState = { ...noTickets, ...ownFields };
  const list = createListSlice(initialState);

  const reducer = group.common.createSlice<RequestTicketState>(initialState, {
    REQUEST_RESET_STATE_BY_KEY: list.reset,
    REQUEST_GETLIST_REQUEST: (state) => ({
      ...list.request(state),
      emptyData: false,
      ...(state.isFilter && { isFilter: false }),
    }),
    REQUEST_GETLIST_SUCCESS: list.success,
    REQUEST_GETLIST_FAILURE: list.failure,
    REQUEST_GETLIST_REFRESHING: (state) => ({ ...list.restart(state), isApplyFilter: false }),
    REQUEST_GETLIST_ON_CLEAR_SEARCHKEY: list.clearSearch,
    REQUEST_GETLIST_ON_CHANGE_TEXT: list.changeText,
    REQUEST_GETLIST_ON_FILTER: (state, filter) => ({ ...state, ...filter }),
    REQUEST_DETAIL_REQUEST: (state) => ({ ...state, initComponent: true, errorDetail: null }),
    // A colleague may have taken the ticket further since the list was loaded.
    REQUEST_DETAIL_SUCCESS: (state, { data: detail }) =>
      state.initComponent
        ? {
            ...state,
            initComponent: false,
            detail: detail ?? null,
            data: state.data.map((row) => (row.db_id === detail?.db_id ? { ...row, ...detail } : row)),
          }
        : state,
    REQUEST_DETAIL_FAILURE: (state, { data: message }) =>
      state.initComponent
        ? { ...state, initComponent: false, errorDetail: { hasError: true, message } }
        : state,
    REQUEST_EDIT_SUCCESS: (state, { request: db_id }) => ({
      ...state,
      errorProgress: { db_id, hasError: false, message: 'Cập nhật yêu cầu thành công' },
    }),
    REQUEST_EDIT_FAILURE: (state, { request: db_id, data: message }) => ({
      ...state,
      errorProgress: { db_id, hasError: true, message },
    }),
  });

  return { ...group, reducer };
}
