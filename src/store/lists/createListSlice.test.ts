/*
 * Runs the list slice's functions directly on plain states, without a store. It covers how pages
 * add up, what a failure leaves alone, how repeated rows are treated, and which answers are
 * ignored because the list was started anew while they were on their way.
 */
import { createListSlice, emptyList, type ListSliceState } from './createListSlice';

interface Row {
  db_id: number;
}
interface State extends ListSliceState<Row> {
  storeSelected: number[];
}

const initialState: State = { ...emptyList, searchKey: '', isApplySearchKey: false, storeSelected: [] };
const list = createListSlice(initialState);

const rows = (from: number, count: number) =>
  Array.from({ length: count }, (_, at) => ({ db_id: from + at }));
/**
 * Goes through request first, as success ignores an answer that no load is waiting for. Without a
 * page, the slice has to count for itself.
 */
const load = (state: State, data: Row[], page?: number) => list.success(list.request(state), { data, page });

// Each case lists the row counts of successive answers. A full page is 20 rows: 19 already mean
// the end, while after exactly 20 it takes one more, empty answer to find it, and that one doesn't
// raise page.
test.each([
  ['no rows at all', [0], { page: 0, outOfStock: true, emptyData: true }],
  ['a full page', [20], { page: 1, outOfStock: false, emptyData: false }],
  ['a short page', [19], { page: 1, outOfStock: true, emptyData: false }],
  ['an empty page after a full one', [20, 0], { page: 1, outOfStock: true, emptyData: false }],
])('counts %s', (_, pages, expected) => {
  // Row ids go on from page to page: the first answer starts at 0, the second at 20.
  const state = pages.reduce((held, count, at) => load(held, rows(at * 20, count)), initialState);
  expect(state).toMatchObject({
    ...expected,
    isLoading: false,
    isRefreshing: false,
    error: { hasError: false },
  });
  expect(state.data).toHaveLength(pages.reduce((sum, count) => sum + count));
});

test('a failed page keeps the rows and the page, and says why', () => {
  const held = load(initialState, rows(0, 20));
  const state = list.failure(list.request(held), { data: 'Mất kết nối' });
  expect(state).toMatchObject({
    page: 1,
    isLoading: false,
    error: { hasError: true, message: 'Mất kết nối' },
  });
  // The same array, not an equal copy, so the rows don't change by reference.
  expect(state.data).toBe(held.data);
});

// The second answer holds rows 19 to 38, and row 19 is already there: 20 + 20 rows make 39,
// numbered 0 to 38.
test('a row that moved on to the next page is listed once', () => {
  const state = load(load(initialState, rows(0, 20)), rows(19, 20));
  expect(state.data.map(({ db_id }) => db_id)).toEqual(rows(0, 39).map(({ db_id }) => db_id));
});

// Pages 1 and 2 bring 40 rows; page 1 again, with 3 rows, leaves just those 3.
test('the first page replaces the list where the service numbers its pages', () => {
  const state = load(load(load(initialState, rows(0, 20), 1), rows(20, 20), 2), rows(50, 3), 1);
  expect(state).toMatchObject({ page: 1, data: rows(50, 3) });
});

describe('the answer of an overtaken load is dropped', () => {
  // A second page is on its way while 20 rows are held. All four cases start from this one object,
  // so the slice's functions must not change the state they are given.
  const loading = list.request(load(initialState, rows(0, 20)));
  test.each([
    ['restart', list.restart(loading)],
    ['filter', list.filter(loading, { storeSelected: [4] })],
    ['cleared search', list.clearSearch(list.changeText(loading, { value: 'tủ lạnh' }))],
    ['closed screen', list.reset(loading, { key: 'state' })],
  ])('after a %s', (_, state) => {
    expect(state.data).toEqual([]);
    // Success and failure must both return the very same state, so a late answer can neither bring
    // old rows back nor show an error for a load that no longer matters.
    expect(list.success(state, { data: rows(20, 20) })).toBe(state);
    expect(list.failure(state, { data: 'Mất kết nối' })).toBe(state);
  });
});

test('clearing a search that was never typed does not start the list again', () => {
  const held = load(initialState, rows(0, 20));
  // The rows stay, unlike in the cleared search above, where text had been typed first and the
  // list was emptied.
  expect(list.clearSearch(held)).toEqual(held);
});
