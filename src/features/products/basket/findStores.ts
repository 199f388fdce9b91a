import { graphql } from 'relay-runtime';

import type { StoreWithStockQuery } from '@/__generated__/StoreWithStockQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { ServiceError } from '@/data/ServiceError';
import type { RowOf } from '@/store/kit/RowOf';

import type { Basket } from './Basket';

const query = graphql`
  query StoreWithStockQuery($store_id: Int!, $items: [CartItemInput!]!) {
    storeWithStock(store_id: $store_id, items: $items) {
      store {
        db_id
        code
        address
        phone
      }
      items {
        productVariant {
          db_id
          sku
          product {
            name
            images
          }
        }
        stock
        safety_stock
        safety_stock_unit
      }
      distance
    }
  }
`;

export type StoreWithStock = RowOf<StoreWithStockQuery, 'storeWithStock'>;

/** The stores that hold a basket, as seen from one that doesn't. */
export async function findStores(store_id: number, basket: Basket): Promise<readonly StoreWithStock[]> {
  const items = basket.map(({ product_variant_id, quantity }) => ({ product_variant_id, quantity }));
  const { storeWithStock } = await runOperation<StoreWithStockQuery>(query, { store_id, items });
  if (!storeWithStock?.length) throw new ServiceError('Không có cửa hàng nào được tìm thấy');
  return storeWithStock;
}
