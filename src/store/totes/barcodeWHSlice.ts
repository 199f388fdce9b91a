import { createActionGroup, payload } from '../kit/createActionGroup';

/** A tote code scanned at the warehouse and not yet sent. */
export interface BarcodeWHEntry {
  barcode: string;
  /** When it was scanned, as an ISO text: the list outlives the app's end. */
  dateTime: string;
  inWH: boolean;
  /** Why the service refused it. */
  messageError?: string;
  isSelectDelete?: boolean;
}

export interface BarcodeWHState {
  barcodesIn: BarcodeWHEntry[];
  barcodesOut: BarcodeWHEntry[];
}

export const barcodeWHGroup = createActionGroup('DayOff', {
  setListBarCodeInWH: ['SET_LIST_BARCODE_IN_WH', payload<Pick<BarcodeWHState, 'barcodesIn'>>],
  setListBarCodeOutWH: ['SET_LIST_BARCODE_OUT_WH', payload<Pick<BarcodeWHState, 'barcodesOut'>>],
});

export const barcodeWHReducer = barcodeWHGroup.createSlice<BarcodeWHState>(
  { barcodesIn: [], barcodesOut: [] },
  {
    SET_LIST_BARCODE_IN_WH: (state, { barcodesIn }) => ({ ...state, barcodesIn }),
    SET_LIST_BARCODE_OUT_WH: (state, { barcodesOut }) => ({ ...state, barcodesOut }),
  },
);
