import { productClient } from '@/data/rest/clients';
import { restResult, saysOk } from '@/data/rest/restResult';

import type { StoreProduct } from './StoreProduct';
import type { FindProduct } from './useProductLookup';

/** All that a customer may ask about a product: its price, its stock and its place. */
export const findStoreProduct: FindProduct<StoreProduct> = async (sku_or_barcode, store) => {
  const call = productClient.get({
    query: '/store-svc/api/v1/stores/product',
    variables: { store_code: store?.code, sku_or_barcode, lang: 'vi' },
  });
  const { record } = await restResult<StoreProduct>(call, saysOk);
  // For a code that it doesn't know, the service may send an empty record.
  return Object.keys(record ?? {}).length > 0 ? record : null;
};
