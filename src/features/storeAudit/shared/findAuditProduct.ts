import { graphql } from 'relay-runtime';

import type { CheckProductStoreAuditQuery } from '@/__generated__/CheckProductStoreAuditQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';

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
