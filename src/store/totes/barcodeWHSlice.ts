import { createActionGroup, payload } from '../kit/createActionGroup';
import { joinsStores, type ToteLists, type UnsentTote } from './unsentTotes';

/** A tote code scanned at the warehouse and not yet sent. */
export interface BarcodeWHEntry extends UnsentTote {
  barcode: string;
  /** When it was scanned, as an ISO text: the list outlives the app's end. */
  dateTime: string;
  inWH: boolean;
}

export type BarcodeWHState = ToteLists<BarcodeWHEntry>;

export const barcodeWHGroup = createActionGroup('DayOff', {
  setListBarCodeInWH: ['SET_LIST_BARCODE_IN_WH', payload<Pick<BarcodeWHState, 'barcodesIn'>>],
  setListBarCodeOutWH: ['SET_LIST_BARCODE_OUT_WH', payload<Pick<BarcodeWHState, 'barcodesOut'>>],
});

export const barcodeWHReducer = joinsStores(
  barcodeWHGroup.createSlice<BarcodeWHState>(
    { barcodesIn: [], barcodesOut: [] },
    {
      SET_LIST_BARCODE_IN_WH: (state, { barcodesIn }) => ({ ...state, barcodesIn }),
      SET_LIST_BARCODE_OUT_WH: (state, { barcodesOut }) => ({ ...state, barcodesOut }),
    },
  ),
  ({ barcode }: BarcodeWHEntry) => barcode,
);
