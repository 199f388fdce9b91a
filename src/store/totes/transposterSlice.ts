import { createActionGroup, payload } from '../kit/createActionGroup';

/** A tote scanned at a store and not yet sent. */
export interface ToteScanEntry {
  tote_id: string;
  /** The seal that was scanned right after the tote. */
  seal_number?: string;
  /** Why the service refused it. */
  messageError?: string;
  isSelectDelete?: boolean;
}

export interface TransposterState {
  barcodesIn: ToteScanEntry[];
  barcodesOut: ToteScanEntry[];
}

export const transposterGroup = createActionGroup('Transposter', {
  setListBarCodeToteIn: ['SET_LIST_BARCODE_TOTE_IN', payload<Pick<TransposterState, 'barcodesIn'>>],
  setListBarCodeToteOut: ['SET_LIST_BARCODE_TOTE_OUT', payload<Pick<TransposterState, 'barcodesOut'>>],
});

export const transposterReducer = transposterGroup.createSlice<TransposterState>(
  { barcodesIn: [], barcodesOut: [] },
  {
    SET_LIST_BARCODE_TOTE_IN: (state, { barcodesIn }) => ({ ...state, barcodesIn }),
    SET_LIST_BARCODE_TOTE_OUT: (state, { barcodesOut }) => ({ ...state, barcodesOut }),
  },
);
