import { graphql } from 'relay-runtime';

import type { EndedStoreCheckQuery } from '@/__generated__/EndedStoreCheckQuery.graphql';
import type { EndQAQCMutation } from '@/__generated__/EndQAQCMutation.graphql';
import type { QaqcHistoryDetailQuery } from '@/__generated__/QaqcHistoryDetailQuery.graphql';
import type { startQAQC } from '@/__generated__/startQAQC.graphql';
import type { storeQualityControlQuery } from '@/__generated__/storeQualityControlQuery.graphql';

import { postForField } from '../../graphql/postOperation';
import type { CheckService } from './CheckService';

const start = postForField<startQAQC>(graphql`
  mutation startQAQC($store_id: Int!) {
    startStoreQualityControl(store: $store_id) {
      ...StartedCheck @relay(mask: false)
    }
  }
`);

const end = postForField<EndQAQCMutation>(graphql`
  mutation EndQAQCMutation(
    $store: Int!
    $check_id: Int!
    $questions: [StoreQualityControlCheckItemInput!]
    $racks: [StoreQualityControlCheckItemInput!]
    $description: String
  ) {
    endStoreQualityControl(
      store: $store
      check_id: $check_id
      questions: $questions
      racks: $racks
      description: $description
    ) {
      ...EndedCheck @relay(mask: false)
    }
  }
`);

const findEnded = postForField<EndedStoreCheckQuery>(graphql`
  query EndedStoreCheckQuery($id: Int!) {
    storeQualityControl(id: $id, end_time_not_null: 1) {
      ...RecordedCheck @relay(mask: false)
    }
  }
`);

const historyQuery = graphql`
  query HistoryQAQCQuery(
    $permissions: [ApiPermissionInput!]!
    $page: Int
    $limit: Int
    $code: String
    $store_id: [Int]
  ) {
    apiPermission(permissions: $permissions) {
      name
    }
    checks: storeQualityControl(
      limit: $limit
      page: $page
      code: $code
      end_time_not_null: 1
      store_id: $store_id
    ) {
      ...StoreCheckRow @relay(mask: false)
    }
  }
`;

/** Pages of finished checks, for the app's store. */
export const getHistory = postForField<storeQualityControlQuery>(graphql`
  query storeQualityControlQuery(
    $limit: Int
    $page: Int
    $id: Int
    $code: String
    $store_id: [Int]
    $end_time_not_null: Int
  ) {
    storeQualityControl(
      limit: $limit
      page: $page
      id: $id
      code: $code
      end_time_not_null: $end_time_not_null
      store_id: $store_id
    ) {
      ...StoreCheckRow @relay(mask: false)
    }
  }
`);

/** One of them. */
export const getHistoryDetail = postForField<QaqcHistoryDetailQuery>(graphql`
  query QaqcHistoryDetailQuery($id: Int!) {
    storeQualityControl(id: $id) {
      ...StoreCheckDetail @relay(mask: false)
    }
  }
`);

export const storeCheckService: CheckService = { start, end, findEnded, historyQuery };
