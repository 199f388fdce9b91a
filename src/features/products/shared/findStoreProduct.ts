import { productClient } from '@/data/rest/clients';
import { hasData, restResult } from '@/data/rest/restResult';

import type { StoreProduct } from './StoreProduct';
import type { FindProduct } from './useProductLookup';

/** All that a customer may ask about a product: its price, its stock and its place. */
export const findStoreProduct: FindProduct<StoreProduct> = async (sku_or_barcode, store) => {
  const call = productClient.get({
    query: '/store-svc/api/v1/stores/product',
    variables: { store_code: store?.code, sku_or_barcode, lang: 'vi' },
  });
  return (await restResult<StoreProduct>(call, hasData)).record;
};
