import { createActionGroup, payload } from '../kit/createActionGroup';
import type { Changes } from '../kit/resetByKey';
import type { ChecksumState } from './ChecksumState';
import type { ChecksumUpdateState } from './ChecksumUpdateState';
import type { CountLine, CountLineRequest, SavedCountLine } from './CountLine';
import type { ProductDetailChange, ProductStock } from './ProductDetailState';

export const checkSumGroup = createActionGroup(
  'CheckSum',
  {
    checkSumResetStateByKeyOld: ['CHECKSUM_RESET_STATE_BY_KEY_OLD', payload<Changes<ChecksumState>>],
    checkSumProductResetStateByKey: ['CHECKSUM_PRODUCT_RESET_STATE_BY_KEY', payload<ProductDetailChange>],
    checksumUpdateStockSuccess: ['CHECKSUM_UPDATE_STOCK_SUCCESS', payload<SavedCountLine>],
    checksumUpdateStockSetProps: ['CHECKSUM_UPDATE_STOCK_SET_PROPS', payload<Changes<ChecksumUpdateState>>],
    checksumgetProductDetailRequest: [
      'CHECKSUM_GET_PRODUCT_DETAIL_REQUEST',
      payload<{ store_id: number; sku_or_barcode: string }>,
    ],
    checksumgetProductDetailSuccess: ['CHECKSUM_GET_PRODUCT_DETAIL_SUCCESS', payload<{ data: ProductStock }>],
    checksumgetProductDetailFailure: ['CHECKSUM_GET_PRODUCT_DETAIL_FAILURE', payload<{ data: string }>],
    checksumgetStockRequest: ['CHECKSUM_GET_STOCK_REQUEST', payload<CountLineRequest>],
    checksumgetStockSuccess: ['CHECKSUM_GET_STOCK_SUCCESS', payload<{ data?: CountLine | null }>],
    checksumgetStockFailure: ['CHECKSUM_GET_STOCK_FAILURE', payload<{ data: string }>],
  },
  ['CHECKSUM_UPDATE_STOCK_REQUEST', 'CHECKSUM_UPDATE_STOCK_FAILURE'],
);
