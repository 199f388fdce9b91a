import { takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { CheckSumUpdateStoreByIdQuery } from '@/__generated__/CheckSumUpdateStoreByIdQuery.graphql';
import type { getProductDetailQuery } from '@/__generated__/getProductDetailQuery.graphql';
import type { getStoreCheckInventoryItemMutation } from '@/__generated__/getStoreCheckInventoryItemMutation.graphql';
import { actions, types } from '@/store/actions';
import { countedAsInErp } from '@/store/stockCount/countedAsInErp';
import type { CountLine, CountLineRequest } from '@/store/stockCount/CountLine';

import { postOperation } from '../graphql/postOperation';
import { ServiceError } from '../ServiceError';
import { serve } from './serve';

const getProductDetail = postOperation<getProductDetailQuery>(graphql`
  query getProductDetailQuery($store_id: Int!, $sku_or_barcode: String!) {
    appProductStock(store_id: $store_id, sku_or_barcode: $sku_or_barcode) {
      out_stock_days
      db_id
      erp_star
      name
      images
      erp_sku
      productVariants {
        retailDiscounts {
          erp_id
          name
          db_id
          start_time
          end_time
        }
        min
        max
        sale_quantity_in_30_days
        db_id
        price
        stock_quantity
        unit
      }
    }
  }
`);

graphql`
  fragment stockCountWorkers_line on StoreCheckInventoryItem {
    db_id
    status
    db_status
    check_time
    user {
      name
      employee_id
    }
    product {
      name
      images
      erp_star
      erp_sku
    }
    storeCheckInventoryUnits {
      db_id
      stock_quantity
      count_stock_quantity
      productVariant {
        unit
      }
    }
  }
`;

const getCheckSumStockQuery = postOperation<CheckSumUpdateStoreByIdQuery>(graphql`
  query CheckSumUpdateStoreByIdQuery($id: Int, $sku: String, $check_id: Int) {
    storeCheckInventoryItem(check_id: $check_id, id: $id, sku: $sku) {
      ...stockCountWorkers_line @relay(mask: false)
    }
  }
`);

const getCheckSumStockMutation = postOperation<getStoreCheckInventoryItemMutation>(graphql`
  mutation getStoreCheckInventoryItemMutation($id: Int, $sku: String, $store: Int!) {
    getStoreCheckInventoryItem(item_id: $id, sku: $sku, store_id: $store) {
      ...stockCountWorkers_line @relay(mask: false)
    }
  }
`);

async function findProduct(variables: getProductDetailQuery['variables']) {
  const { appProductStock } = await getProductDetail(variables);
  if (!appProductStock) throw new ServiceError('null');
  return appProductStock;
}

async function findCountLine(request: CountLineRequest): Promise<CountLine | null | undefined> {
  const { id, sku } = request;
  if (request.type === 'Detail') {
    const { storeCheckInventoryItem } = await getCheckSumStockQuery({ check_id: request.check_id, id, sku });
    return storeCheckInventoryItem?.[0];
  }
  const { getStoreCheckInventoryItem: line } = await getCheckSumStockMutation({
    store: request.store,
    id,
    sku,
  });
  return line && countedAsInErp(line);
}

export const stockCountWorkers = [
  takeLatest(
    types.CHECKSUM_GET_PRODUCT_DETAIL_REQUEST,
    serve({
      call: findProduct,
      success: (data) => actions.checksumgetProductDetailSuccess({ data }),
      failure: (data) => actions.checksumgetProductDetailFailure({ data }),
    }),
  ),
  takeLatest(
    types.CHECKSUM_GET_STOCK_REQUEST,
    serve({
      call: findCountLine,
      success: (data) => actions.checksumgetStockSuccess({ data }),
      failure: (data) => actions.checksumgetStockFailure({ data }),
    }),
  ),
];
