import { graphql } from 'relay-runtime';

import type { CheckProductStoreAuditQuery } from '@/__generated__/CheckProductStoreAuditQuery.graphql';
import type { FindAuditProductsQuery } from '@/__generated__/FindAuditProductsQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { findListed } from '@/data/once/findListed';
import type { Place } from '@/data/once/newestFirst';

graphql`
  fragment findAuditProduct_product on StoreAuditProduct {
    id
    db_id
    status
    product_id
    difference_quantity
    name
    images
    erp_sku
    unit {
      web_name
    }
    productVariants {
      db_id
      unit
    }
    lastResult {
      status
      difference_quantity
      audit_time
      audit_user {
        id
        db_id
        name
        employee_id
      }
      storeAuditItemUnits {
        db_id
        product_variant_id
        stock_quantity
        count_stock_quantity
        productVariant {
          unit
        }
      }
    }
  }
`;

const query = graphql`
  query CheckProductStoreAuditQuery($store_id: Int!, $barcode: String, $product_id: Int) {
    checkProductStoreAudit(store_id: $store_id, barcode: $barcode, product_id: $product_id) {
      ...findAuditProduct_product @relay(mask: false)
    }
  }
`;

/** A product as it stands in a store's current audit. */
export type AuditProduct = NonNullable<CheckProductStoreAuditQuery['response']['checkProductStoreAudit']>;

/** Looks a product up by its code or its number; nothing, if it isn't part of the store's current audit. */
export const findAuditProduct = async (wanted: CheckProductStoreAuditQuery['variables']) =>
  (await runOperation<CheckProductStoreAuditQuery>(query, wanted)).checkProductStoreAudit;

const countedQuery = graphql`
  query FindAuditProductsQuery($store_id: Int!, $page: Int, $limit: Int) {
    getProductsStoreAudit(store_id: $store_id, page: $page, limit: $limit, is_supervisor: true) {
      ...findAuditProduct_product @relay(mask: false)
    }
  }
`;

/** The same for several, in their order. The service lists those that were counted; only others are looked up singly. */
export async function findAuditProducts(store_id: number, ids: readonly number[]) {
  const loadPage = async (place: Place) =>
    (await runOperation<FindAuditProductsQuery>(countedQuery, { store_id, ...place }))
      .getProductsStoreAudit ?? [];
  const counted = ids.length > 1 ? await findListed(loadPage, ({ db_id }) => db_id, ids) : [];
  return Promise.all(
    ids.map(async (product_id) => {
      // In a list, the product's number stands in the place of the line's.
      const product = counted.find(({ db_id }) => db_id === product_id);
      return product ? { ...product, product_id } : findAuditProduct({ store_id, product_id });
    }),
  );
}
