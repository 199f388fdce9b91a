import { setField } from '../kit/resetByKey';
import type { OutcomeRecord } from '../OutcomeRecord';
import { givenRows } from './givenRows';

interface ListRow {
  db_id?: number | null;
  id?: number | string | null;
}

/** What every slice with a paged list holds; add fields of your own beside these. */
export interface ListSliceState<Row extends ListRow> {
  /** The list screen has opened and wants its first page. */
  initList: boolean;
  isLoading: boolean;
  /** The list starts again from its first page. */
  isRefreshing: boolean;
  /** The pages received that held a row: the screen asks for `page` + 1. */
  page: number;
  limit: number;
  /** The last page was not full, so there is no further one. */
  outOfStock: boolean;
  emptyData: boolean;
  data: readonly Row[];
  error: OutcomeRecord | null;
  searchKey?: string;
  /** A search text was typed since the search was last cleared. */
  isApplySearchKey?: boolean;
}

export const emptyList = {
  initList: false,
  isLoading: false,
  isRefreshing: false,
  page: 0,
  limit: 20,
  outOfStock: false,
  emptyData: false,
  data: [],
  error: null,
} satisfies ListSliceState<ListRow>;

const idOf = ({ db_id, id }: ListRow) => db_id ?? id;

/** Rows move to a later page when new ones arrive above them; such a row is not listed twice. */
function appendPage<Row extends ListRow>(held: readonly Row[], page: readonly Row[]): readonly Row[] {
  const known = new Set(held.map(idOf));
  return [...held, ...page.filter((row) => idOf(row) == null || !known.has(idOf(row)))];
}

/**
 * The handlers of a paged list, to be named in the handler table of a slice:
 *
 *     const list = createListSlice(initialState);
 *     orderGroup.createSlice(initialState, {
 *       ORDER_GET_LIST_REQUEST: list.request,
 *       ORDER_GET_LIST_SUCCESS: (state, { data, countAll }) =>
 *         list.success(state, { data }, { countAll: countAll?.count ?? 0 }),
 *       ...
 *
 * A restart, a filter and a reset end the load under way: its answer is for the old list, and is dropped.
 */
export function createListSlice<State extends ListSliceState<ListRow>>(initialState: State) {
  const restart = (state: State): State => ({
    ...state,
    page: initialState.page,
    data: [],
    outOfStock: false,
    isLoading: false,
    isRefreshing: true,
  });

  const settled = { initList: false, isLoading: false, isRefreshing: false };

  return {
    reset: setField(initialState),

    request: (state: State): State => ({ ...state, isLoading: true, error: null }),

    /**
     * For services that say which page they sent, pass `page`: the first one replaces the list.
     * `more` are fields of your own that came with the page.
     */
    success: (
      state: State,
      { data: rows, page }: { data: State['data']; page?: number },
      more?: Partial<State>,
    ): State => {
      if (!state.isLoading) return state;
      // A row that the service could not give is null; it counts for the page's length all the same.
      const given = givenRows(rows);
      const data = page === 1 ? given : appendPage(state.data, given);
      return {
        ...state,
        ...more,
        ...settled,
        data,
        page: page ?? (rows.length > 0 ? state.page + 1 : state.page),
        outOfStock: rows.length < state.limit,
        emptyData: data.length === 0,
        error: { hasError: false },
      };
    },

    failure: (state: State, { data: message }: { data: string }): State =>
      state.isLoading ? { ...state, ...settled, error: { hasError: true, message } } : state,

    restart,

    /** Takes over the chosen filter fields and starts the list again. */
    filter: (state: State, fields: Partial<State>): State => restart({ ...state, ...fields }),

    changeText: (state: State, { value }: { value: string }): State => ({
      ...state,
      searchKey: value,
      isApplySearchKey: true,
    }),

    clearSearch: (state: State): State =>
      state.isApplySearchKey
        ? restart({ ...state, searchKey: '', isApplySearchKey: false })
        : { ...state, searchKey: '' },
  };
}
