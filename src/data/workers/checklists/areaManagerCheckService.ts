import { graphql } from 'relay-runtime';

import type { EndedAsmCheckQuery } from '@/__generated__/EndedAsmCheckQuery.graphql';
import type { EndAsmQAQCMutation } from '@/__generated__/EndAsmQAQCMutation.graphql';
import type { startAsmQAQC } from '@/__generated__/startAsmQAQC.graphql';

import { postForField } from '../../graphql/postOperation';
import type { CheckService } from './CheckService';

const start = postForField<startAsmQAQC>(graphql`
  mutation startAsmQAQC($store_id: Int!) {
    startStoreASMQualityControl(store: $store_id) {
      ...StartedCheck @relay(mask: false)
    }
  }
`);

const end = postForField<EndAsmQAQCMutation>(graphql`
  mutation EndAsmQAQCMutation(
    $store: Int!
    $check_id: Int!
    $questions: [StoreQualityControlCheckItemInput!]
    $racks: [StoreQualityControlCheckItemInput!]
    $description: String
  ) {
    endStoreASMQualityControl(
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

const findEnded = postForField<EndedAsmCheckQuery>(graphql`
  query EndedAsmCheckQuery($id: Int!) {
    storeASMQualityControl(id: $id, end_time_not_null: 1) {
      ...RecordedCheck @relay(mask: false)
    }
  }
`);

const historyQuery = graphql`
  query AsmQAQCHistoryScreenQuery(
    $permissions: [ApiPermissionInput!]!
    $page: Int
    $limit: Int
    $code: String
    $store_id: [Int]
  ) {
    apiPermission(permissions: $permissions) {
      name
    }
    checks: storeASMQualityControl(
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
  query AsmQAQCHistoryDetailScreenQuery($id: Int!) {
    checks: storeASMQualityControl(id: $id) {
      ...StoreCheckDetail @relay(mask: false)
    }
  }
`;

export const areaManagerCheckService: CheckService = { start, end, findEnded, historyQuery, detailQuery };
