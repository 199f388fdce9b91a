import type { ActionRecord } from '@/store/kit/createSliceKit';

import type { SoughtProduct, TransferOrder } from './TransferOrder';

/**
 * The main service and a service of their own both keep transfer orders. The screens that search and show them take
 * one of the two, as in `<TransferScan kind={mainTransfers} />`.
 *
 * | Folder | What is in it |
 * |---|---|
 * | `kinds/` | The two services |
 * | `lists/` | The tabs of a store's orders, and of those with one product |
 * | `search/` | An order found by its code or by a product, scanned or typed |
 * | `detail/` | One order |
 * | `photos/` | The photos of an order, or of several at once |
 */
export interface TransferKind {
  /** Nothing, if there is no such order. */
  find: (code: string) => Promise<TransferOrder | null>;
  /** The actions that open its screens. */
  opens: {
    detail: (transfer: TransferDetailParams) => ActionRecord;
    ofProduct: (search: { product: SoughtProduct }) => ActionRecord;
    search: () => ActionRecord;
  };
}

export interface TransferDetailParams {
  item: TransferOrder;
  /** The product by which the order was found; its line stands out. */
  product?: SoughtProduct;
}
