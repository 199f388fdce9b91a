import { Colors } from '@/config/theme/Colors';

import { setField, type FieldChange } from '../kit/resetByKey';
import { setAtPath } from '../kit/setAtPath';
import { checkSumGroup } from './checkSumGroup';
import type { ColoredDiscount, ProductDetailState, ProductUnit } from './ProductDetailState';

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
