import { actions } from '../actions';
import type { ActionRecord } from '../kit/createSliceKit';
import { checksumReducer } from './checksumSlice';
import { checksumUpdateReducer } from './checksumUpdateSlice';
import type { CountLine } from './CountLine';
import { productDetailReducer } from './productDetailSlice';
import type { ProductStock } from './ProductDetailState';

const discount = (db_id: number) => ({ db_id, name: `Khuyến mãi ${db_id}` });

/** A product whose units carry these promotions. */
const product = (...units: number[][]) =>
  ({
    db_id: 1,
    productVariants: units.map((ids, index) => ({
      db_id: index + 1,
      stock_quantity: 9,
      retailDiscounts: ids.map(discount),
    })),
  }) as unknown as ProductStock;

const after = (...records: ActionRecord[]) =>
  records.reduce(productDetailReducer, productDetailReducer(undefined));
const search = actions.checksumgetProductDetailRequest({ store_id: 1, sku_or_barcode: 'P00001' });
const found = (...units: number[][]) => actions.checksumgetProductDetailSuccess({ data: product(...units) });
const colorsOf = (state: ReturnType<typeof after>) =>
  state.disCount.map(({ db_id, colors }) => [db_id, ...colors]);

test('each promotion stands once, with the colours of the units that carry it', () => {
  const first = after(search, found([7], [9], [7]));
  expect(colorsOf(first)).toEqual([
    [7, '#0071bb', '#8dc642'],
    [9, '#e62976'],
  ]);
  const both = [search, found([9], [], [], [], [4])].reduce(productDetailReducer, first);
  expect(colorsOf(both)).toEqual([
    [7, '#0071bb', '#8dc642'],
    [9, '#e62976', '#0071bb'],
    [4, undefined],
  ]);
});

test('one value inside the product can be replaced, and the product itself', () => {
  const loaded = after(search, found([], []));
  const change = (path: string, value: unknown) =>
    productDetailReducer(loaded, actions.checkSumProductResetStateByKey({ key: 'dataDetail', path, value }));

  const changed = change('productVariants[1].stock_quantity', 3).dataDetail?.productVariants;
  expect(changed?.map(({ stock_quantity }) => stock_quantity)).toEqual([9, 3]);
  expect(loaded.data?.productVariants?.[1]?.stock_quantity).toBe(9);
  expect(change('places[0].name', 'Kệ 1').dataDetail).toMatchObject({ places: [{ name: 'Kệ 1' }] });
  expect(change('', null).dataDetail).toBeNull();

  const nothing = actions.checkSumProductResetStateByKey({ key: 'dataDetail', path: 'name', value: 'x' });
  expect(after(nothing).dataDetail).toBeNull();
});

test('what arrives after its screen closed keeps no scanner and no list waiting', () => {
  const close = actions.checkSumProductResetStateByKey({ key: 'state' });
  expect(after(search, close, found([])).dataDetail).toBeNull();

  const line = { db_id: 1 } as CountLine;
  const closed = [
    actions.checksumgetStockRequest({ store: 1, sku: 'P00001' }),
    actions.checksumUpdateStockSetProps({ key: 'state' }),
    actions.checksumgetStockSuccess({ data: line }),
  ].reduce(checksumUpdateReducer, checksumUpdateReducer(undefined));
  expect(closed.data).toBeNull();
});

test('a count that was not saved is not announced as saved', () => {
  const failed = checksumReducer(undefined);
  expect(
    checksumReducer(failed, { type: 'CheckSum/CHECKSUM_UPDATE_STOCK_FAILURE', payload: {} }).error,
  ).toEqual({
    hasError: true,
    message: 'Xảy ra lỗi không xác định',
  });
});
