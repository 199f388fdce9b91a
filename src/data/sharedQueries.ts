import { graphql } from 'relay-runtime';

import type { GetLocationsBelongToWarehouseQuery } from '@/__generated__/GetLocationsBelongToWarehouseQuery.graphql';
import type { getNotificationShowWhenLoginQuery } from '@/__generated__/getNotificationShowWhenLoginQuery.graphql';
import type { NotificationQuery } from '@/__generated__/NotificationQuery.graphql';
import type { storeScanInToteListQuery } from '@/__generated__/storeScanInToteListQuery.graphql';
import type { storeScanOutToteListQuery } from '@/__generated__/storeScanOutToteListQuery.graphql';
import type { storeTotesScanedQuery } from '@/__generated__/storeTotesScanedQuery.graphql';
import type { storeWorkingShiftCheckoutReasonQuery } from '@/__generated__/storeWorkingShiftCheckoutReasonQuery.graphql';
import type { transporterDeliveryTotesWaitingConfirmQuery } from '@/__generated__/transporterDeliveryTotesWaitingConfirmQuery.graphql';

import { operation } from './graphql/operation';

graphql`
  fragment ToteFields on Tote {
    from_location
    message
    seal_number
    to_location
    tote_id
    truck_id
    type
    update_result
    wait_for_check
  }
`;

export const checkoutReasonsQuery = graphql`
  query storeWorkingShiftCheckoutReasonQuery {
    StoreWorkingShiftCheckoutReasonQuery {
      id
      value
      label
    }
  }
`;

export const scanInToteListQuery = graphql`
  query storeScanInToteListQuery($store_code: String!, $truck_id: String) {
    storeScanInToteListQuery(store_code: $store_code, truck_id: $truck_id) {
      store_type
      totes {
        ...ToteFields @relay(mask: false)
      }
    }
  }
`;

/** Questions that features and workers ask under one name, always anew. */
export const sharedQueries = {
  getNotificationShowWhenLogin: operation<getNotificationShowWhenLoginQuery>(graphql`
    query getNotificationShowWhenLoginQuery($type: Int, $limit: Int, $notification_id: String) {
      appNotification(type: $type, limit: $limit, notification_id: $notification_id) {
        id
        db_id
        title
        content
        read
        icon
        image
        pushed_at
        notification_id
      }
    }
  `),

  /** The employee's notifications at the main service. */
  NotificationQuery: operation<NotificationQuery>(graphql`
    query NotificationQuery($page: Int, $limit: Int) {
      appNotification(limit: $limit, page: $page) {
        db_id
        notification_id
        title
        subtitle
        content
        data
        url
        pushed_at
        read
        icon
        image
      }
    }
  `),

  storeWorkingShiftCheckoutReasonQuery: operation<storeWorkingShiftCheckoutReasonQuery>(checkoutReasonsQuery),

  transporterDeliveryTotesWaitingConfirmQuery: operation<transporterDeliveryTotesWaitingConfirmQuery>(graphql`
    query transporterDeliveryTotesWaitingConfirmQuery($notify_action_id: String, $truck_id: String) {
      transporterDeliveryTotesWaitingConfirmQuery(notify_action_id: $notify_action_id, truck_id: $truck_id) {
        notify_action_id
        truck_id
        to_store {
          id
        }
        type_l_quantity
        type_s_quantity
        type_c_quantity
        total_quantity
        totes {
          ...ToteFields @relay(mask: false)
        }
      }
    }
  `),

  storeScanInToteListQuery: operation<storeScanInToteListQuery>(scanInToteListQuery),

  storeScanOutToteListQuery: operation<storeScanOutToteListQuery>(graphql`
    query storeScanOutToteListQuery($store_code: String!) {
      storeScanOutToteListQuery(store_code: $store_code) {
        ...ToteFields @relay(mask: false)
      }
    }
  `),

  storeTotesScanedQuery: operation<storeTotesScanedQuery>(graphql`
    query storeTotesScanedQuery($store_code: String!) {
      storeTotesScanedQuery(store_code: $store_code) {
        type_l_quantity
        type_s_quantity
        type_c_quantity
        total_quantity
        totes {
          ...ToteFields @relay(mask: false)
        }
      }
    }
  `),

  GetLocationsBelongToWarehouse: operation<GetLocationsBelongToWarehouseQuery>(graphql`
    query GetLocationsBelongToWarehouseQuery($warehouse: String!, $product_code: String!) {
      getLocationsBelongToWarehouse(warehouse: $warehouse, product_code: $product_code) {
        location_code
        quantity
        unit
      }
    }
  `),
};
