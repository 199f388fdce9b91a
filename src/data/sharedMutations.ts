import { graphql } from 'relay-runtime';

import type { markAsReadFaqMutation } from '@/__generated__/markAsReadFaqMutation.graphql';
import type { NotificationMarkReadMutation } from '@/__generated__/NotificationMarkReadMutation.graphql';
import type { storeConfirmReceivedMutation } from '@/__generated__/storeConfirmReceivedMutation.graphql';
import type { storeRequestReturnTotesMutation } from '@/__generated__/storeRequestReturnTotesMutation.graphql';
import type { storeScanInToteMutation } from '@/__generated__/storeScanInToteMutation.graphql';
import type { storeScanOutToteMutation } from '@/__generated__/storeScanOutToteMutation.graphql';

import { operation } from './graphql/operation';

/** Changes that features and workers make under one name. */
export const sharedMutations = {
  /** Without any id it marks all of the employee's notifications read. */
  NotificationMarkReadMutation: operation<NotificationMarkReadMutation>(graphql`
    mutation NotificationMarkReadMutation($id: String, $notification_id: String) {
      readUserNotification(id: $id, notification_id: $notification_id)
    }
  `),

  markAsReadFaqMutation: operation<markAsReadFaqMutation>(graphql`
    mutation markAsReadFaqMutation($faq_code: String!, $content: String!, $title: String!) {
      markAsReadFaq(faq_code: $faq_code, content: $content, title: $title)
    }
  `),

  storeScanInTote: operation<storeScanInToteMutation>(graphql`
    mutation storeScanInToteMutation($store_code: String!, $tote_list: [ToteInput]!) {
      StoreScanInTote(store_code: $store_code, tote_list: $tote_list) {
        tote_id
        message
      }
    }
  `),

  storeScanOutTote: operation<storeScanOutToteMutation>(graphql`
    mutation storeScanOutToteMutation($store_code: String!, $tote_list: [ToteInput]!) {
      storeScanOutTote(store_code: $store_code, tote_list: $tote_list) {
        tote_id
        message
      }
    }
  `),

  storeConfirmReceived: operation<storeConfirmReceivedMutation>(graphql`
    mutation storeConfirmReceivedMutation(
      $type_s_quantity: Int!
      $type_l_quantity: Int!
      $type_c_quantity: Int!
      $store_code: String!
      $notify_action_id: String!
    ) {
      storeConfirmReceived(
        type_s_quantity: $type_s_quantity
        type_l_quantity: $type_l_quantity
        type_c_quantity: $type_c_quantity
        store_code: $store_code
        notify_action_id: $notify_action_id
      )
    }
  `),

  storeRequestReturnTotes: operation<storeRequestReturnTotesMutation>(graphql`
    mutation storeRequestReturnTotesMutation(
      $truck_id: String!
      $store_code: String!
      $tote_list: [ToteInput]!
    ) {
      storeRequestReturnTotes(truck_id: $truck_id, store_code: $store_code, tote_list: $tote_list)
    }
  `),
};
