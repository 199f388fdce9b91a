import { transferOrdersClient } from '@/data/rest/clients';
import { restResult, saysCode200 } from '@/data/rest/restResult';
import { actions } from '@/store/actions';

import type { TransferKind } from '../TransferKind';
import type { TransferLine, TransferOrder } from '../TransferOrder';

/** An order in the service's own words. */
interface Answered extends Omit<TransferOrder, 'from' | 'to' | 'details'> {
  from_store?: string | null;
  to_store?: string | null;
  details?:
    | {
        sku?: string;
        product_name?: string;
        product_image?: string;
        quantity_shipped?: number;
        unit?: string;
        conversion_quantity_shipped?: number;
        conversion_unit_shipped?: string;
      }[]
    | null;
}

const read = ({ from_store, to_store, details, ...order }: Answered): TransferOrder => ({
  ...order,
  from: from_store,
  to: to_store,
  details: details?.map(({ sku, conversion_unit_shipped, ...line }): TransferLine => ({
    sku,
    name: line.product_name,
    image_url: line.product_image,
    qty_shipped: line.quantity_shipped,
    unit_id: line.unit,
    conversion_qty_shipped: line.conversion_quantity_shipped,
    conversion_unit_shipped,
  })),
});

export const transferLists = { incoming: 1, outgoing: 2, history: 3 } as const;

interface ListQuery {
  type: (typeof transferLists)[keyof typeof transferLists];
  /** "YYYY-MM-DD" */
  date_gte: string;
  date_lte: string;
  /** The store's code: of the orders that it sends, or of all that it has to do with. */
  from_store?: string;
  store_code?: string;
  /** Part of an order's code. */
  id?: string;
}

export async function ListTransferOrdersApi(variables: ListQuery) {
  const call = transferOrdersClient.get({ query: '/transfer-orders', variables });
  const { records = [] } = await restResult<Answered>(call, saysCode200);
  return records.map(read);
}

export async function DetailTFApi({ id }: { id: string }) {
  const call = transferOrdersClient.get({
    query: `/transfer-orders/${encodeURIComponent(id)}`,
    variables: { id },
  });
  const { record } = await restResult<Answered>(call, saysCode200);
  return record ? read(record) : null;
}

interface Photos {
  image_urls: readonly string[];
  codes: readonly string[];
  store_code: string;
}

/** Gives the orders these photos in place of those that they have. */
export const UploadTFApi = (variables: Photos) =>
  restResult(transferOrdersClient.post({ query: '/transfer-orders/attach-images', variables }), saysCode200);

export const ownTransfers: TransferKind = {
  find: (id) => DetailTFApi({ id }),
  opens: {
    detail: actions.navDetailTFTrackingNew,
    ofProduct: ({ product }) =>
      actions.navChangeScreen({ screenName: 'LIST_TF_FROM_PRODUCT_SCREEN_NEW', product }),
    search: () => actions.navChangeScreen({ screenName: 'SEARCH_TF_BY_CODE_SCREEN_NEW' }),
  },
};
