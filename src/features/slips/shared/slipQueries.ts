import { graphql } from 'relay-runtime';

import type { ImportWHScreenQuery } from '@/__generated__/ImportWHScreenQuery.graphql';
import type { ListExportWHScreenQuery } from '@/__generated__/ListExportWHScreenQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

/** The slips that a store sends. No argument says so: the service tells its two lists apart by itself. */
export const exportSlipsQuery = graphql`
  query ListExportWHScreenQuery(
    $limit: Int
    $page: Int
    $store_id: Int
    $created_at_greater_than_equal: String
    $created_at_less_than_equal: String
    $status: WarehouseReceiveTransferTrackingStatusEnum
    $shipper_id: Int
  ) {
    warehouseReceiveTransferTracking(
      limit: $limit
      page: $page
      store_id: $store_id
      created_at_greater_than_equal: $created_at_greater_than_equal
      created_at_less_than_equal: $created_at_less_than_equal
      status: $status
      shipper_id: $shipper_id
    ) {
      ...SlipFields @relay(mask: false)
    }
  }
`;

/** The slips that come to a store. */
export const importSlipsQuery = graphql`
  query ImportWHScreenQuery(
    $limit: Int
    $page: Int
    $store_id: Int
    $created_at_greater_than_equal: String
    $created_at_less_than_equal: String
    $status: WarehouseReceiveTransferTrackingStatusEnum
    $shipper_id: Int
  ) {
    warehouseReceiveTransferTracking(
      limit: $limit
      page: $page
      store_id: $store_id
      created_at_greater_than_equal: $created_at_greater_than_equal
      created_at_less_than_equal: $created_at_less_than_equal
      status: $status
      shipper_id: $shipper_id
    ) {
      ...SlipFields @relay(mask: false)
      quantity
      large_plastic_quantity
      small_plastic_quantity
    }
    countWarehouseReceiveTransferTracking(
      store_id: $store_id
      created_at_greater_than_equal: $created_at_greater_than_equal
      created_at_less_than_equal: $created_at_less_than_equal
      status: $status
      shipper_id: $shipper_id
    ) {
      count
    }
  }
`;

export type Slip = RowOf<ListExportWHScreenQuery, 'warehouseReceiveTransferTracking'>;
export type ImportSlip = RowOf<ImportWHScreenQuery, 'warehouseReceiveTransferTracking'>;
/** What a run brings to one store. */
type SlipPart = NonNullable<NonNullable<Slip['childrenWarehouseReceiveTransferTrackings']>[number]>;

export const partsOf = (slip: Slip): readonly SlipPart[] =>
  (slip.childrenWarehouseReceiveTransferTrackings ?? []).filter((part) => part != null);

export const EDIT = 'editWarehouseReceiveTransferTracking';

export const mayEdit = ({ apiPermissions }: Slip) => apiPermissions?.includes(EDIT) ?? false;
