import type { getProductDetailQuery } from '@/__generated__/getProductDetailQuery.graphql';
import { Colors } from '@/config/theme/Colors';

import { setField, type FieldChange } from '../kit/resetByKey';
import { setAtPath, type Path } from '../kit/setAtPath';
import type { OutcomeRecord } from '../OutcomeRecord';
import { checkSumGroup } from './checkSumGroup';

export type ProductStock = NonNullable<getProductDetailQuery['response']['appProductStock']>;
type ProductUnit = NonNullable<ProductStock['productVariants']>[number];
type Discount = NonNullable<ProductUnit['retailDiscounts']>[number];

/** A promotion with the colours of the units that carry it; only the first four units have one. */
export type ColoredDiscount = Discount & { colors: readonly (string | undefined)[] };

export interface ProductDetailState {
  /** No product has been asked for yet. */
  initComponent: boolean;
  dataDetail: ProductStock | null;
  errorDetail: OutcomeRecord | null;
  isLoadding: boolean;
  data: ProductStock | null;
  disCount: readonly ColoredDiscount[];
  /** How the last count was saved. */
  error?: OutcomeRecord;
}

/** A whole field, or with a path one value inside it. */
export type ProductDetailChange =
  | (FieldChange<ProductDetailState> & { path?: undefined })
  | { key: keyof ProductDetailState; path: Path; value: unknown };

const initialState: ProductDetailState = {
  initComponent: true,
  dataDetail: null,
  errorDetail: null,
  isLoadding: false,
  data: null,
  disCount: [],
};

/** Each promotion once, in the order in which the units name it. */
function mergeDiscounts(known: readonly ColoredDiscount[], units: readonly ProductUnit[]) {
  const merged = new Map(known.map((discount) => [discount.db_id, discount]));
  units.forEach(({ retailDiscounts }, position) => {
    const color = Colors.colorDiscount[position];
    for (const discount of retailDiscounts ?? []) {
      const held = merged.get(discount.db_id) ?? { ...discount, colors: [] };
      merged.set(discount.db_id, { ...held, colors: [...held.colors, color] });
    }
  });
  return [...merged.values()];
}

export const productDetailReducer = checkSumGroup.createSlice<ProductDetailState>(initialState, {
  CHECKSUM_PRODUCT_RESET_STATE_BY_KEY: (state, change) =>
    change.path?.length
      ? { ...state, [change.key]: setAtPath(state[change.key], change.path, change.value) }
      : setField(initialState)(state, change as FieldChange<ProductDetailState>),
  CHECKSUM_UPDATE_STOCK_SUCCESS: (state) => ({ ...state, error: { hasError: false } }),
  CHECKSUM_GET_PRODUCT_DETAIL_REQUEST: (state) => ({
    ...state,
    isLoadding: true,
    initComponent: false,
    errorDetail: null,
  }),
  // The receipt scanner rests while a product is open: one that came after its screen closed would stop it for good.
  CHECKSUM_GET_PRODUCT_DETAIL_SUCCESS: (state, { data }) =>
    state.isLoadding
      ? {
          ...state,
          dataDetail: data,
          data,
          isLoadding: false,
          errorDetail: null,
          disCount: mergeDiscounts(state.disCount, data.productVariants ?? []),
        }
      : state,
  CHECKSUM_GET_PRODUCT_DETAIL_FAILURE: (state, { data: message }) =>
    state.isLoadding ? { ...state, isLoadding: false, errorDetail: { hasError: true, message } } : state,
});
