import { graphql } from 'relay-runtime';

import type { EndedAspCheckQuery } from '@/__generated__/EndedAspCheckQuery.graphql';
import type { EndAspQAQCMutation } from '@/__generated__/EndAspQAQCMutation.graphql';
import type { startAspQAQC } from '@/__generated__/startAspQAQC.graphql';

import { postForField } from '../../graphql/postOperation';
import type { CheckService } from './CheckService';

const start = postForField<startAspQAQC>(graphql`
  mutation startAspQAQC($store_id: Int!) {
    startStoreASPQualityControl(store: $store_id) {
      ...StartedCheck @relay(mask: false)
    }
  }
`);

const end = postForField<EndAspQAQCMutation>(graphql`
  mutation EndAspQAQCMutation(
    $store: Int!
    $check_id: Int!
    $questions: [StoreQualityControlCheckItemInput!]
    $racks: [StoreQualityControlCheckItemInput!]
    $description: String
  ) {
    endStoreASPQualityControl(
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

const findEnded = postForField<EndedAspCheckQuery>(graphql`
  query EndedAspCheckQuery($id: Int!) {
    storeASPQualityControl(id: $id, end_time_not_null: 1) {
      ...RecordedCheck @relay(mask: false)
    }
  }
`);

const historyQuery = graphql`
  query AppPermissionAndstoreASPQualityControlQuery(
    $permissions: [ApiPermissionInput!]!
    $page: Int
    $limit: Int
    $code: String
    $store_id: [Int]
  ) {
    apiPermission(permissions: $permissions) {
      name
    }
    checks: storeASPQualityControl(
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

const detailQuery = graphql`
  query AspQAQCHistoryDetailScreenQuery($id: Int!) {
    checks: storeASPQualityControl(id: $id) {
      ...StoreCheckDetail @relay(mask: false)
    }
  }
`;

export const pharmacistCheckService: CheckService = { start, end, findEnded, historyQuery, detailQuery };
