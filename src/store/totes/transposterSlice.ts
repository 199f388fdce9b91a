import { createActionGroup, payload } from '../kit/createActionGroup';
import { joinsStores, type ToteLists, type UnsentTote } from './unsentTotes';

/** A tote scanned at a store and not yet sent. */
export interface ToteScanEntry extends UnsentTote {
  tote_id: string;
  /** The seal that was scanned right after the tote. */
  seal_number?: string;
}

export interface TransposterState extends ToteLists<ToteScanEntry> {
  /** What kind of store each one is, by its code: it says whether totes are scanned with their seals. */
  storeTypes: Readonly<Record<string, string>>;
}

export const transposterGroup = createActionGroup('Transposter', {
  setListBarCodeToteIn: ['SET_LIST_BARCODE_TOTE_IN', payload<Pick<TransposterState, 'barcodesIn'>>],
  setListBarCodeToteOut: ['SET_LIST_BARCODE_TOTE_OUT', payload<Pick<TransposterState, 'barcodesOut'>>],
  setToteStoreType: ['SET_STORE_TYPE', payload<{ store_code: string; store_type: string }>],
});

export const transposterReducer = joinsStores(
  transposterGroup.createSlice<TransposterState>(
    { barcodesIn: [], barcodesOut: [], storeTypes: {} },
    {
      SET_LIST_BARCODE_TOTE_IN: (state, { barcodesIn }) => ({ ...state, barcodesIn }),
      SET_LIST_BARCODE_TOTE_OUT: (state, { barcodesOut }) => ({ ...state, barcodesOut }),
      SET_STORE_TYPE: (state, { store_code, store_type }) => ({
        ...state,
        storeTypes: { ...state.storeTypes, [store_code]: store_type },
      }),
    },
  ),
  ({ tote_id }: ToteScanEntry) => tote_id,
);
