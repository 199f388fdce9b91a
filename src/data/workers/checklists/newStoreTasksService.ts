import { graphql } from 'relay-runtime';

import type { EndedNsoTaskCheckQuery } from '@/__generated__/EndedNsoTaskCheckQuery.graphql';
import type { EndNsoQAQCMutation } from '@/__generated__/EndNsoQAQCMutation.graphql';
import type { startNsoQAQC } from '@/__generated__/startNsoQAQC.graphql';
import { NSO_QAQC_CUSTOM } from '@/config/NSO_QAQC_CUSTOM';

import { postForField } from '../../graphql/postOperation';
import type { CheckService } from './CheckService';

const start = postForField<startNsoQAQC>(graphql`
  mutation startNsoQAQC($store_id: Int!) {
    startStoreNSOTaskQualityControl(store: $store_id) {
      ...StartedCheck @relay(mask: false)
    }
  }
`);

const end = postForField<EndNsoQAQCMutation>(graphql`
  mutation EndNsoQAQCMutation(
    $store: Int!
    $check_id: Int!
    $questions: [StoreQualityControlCheckItemInput!]
    $racks: [StoreQualityControlCheckItemInput!]
    $description: String
    $custom_questions: [StoreQualityControlCustomItemInput!]
  ) {
    endStoreNSOTaskQualityControl(
      store: $store
      check_id: $check_id
      questions: $questions
      racks: $racks
      description: $description
      custom_questions: $custom_questions
    ) {
      ...EndedCheck @relay(mask: false)
    }
  }
`);

const findEnded = postForField<EndedNsoTaskCheckQuery>(graphql`
  query EndedNsoTaskCheckQuery($id: Int!) {
    storeNSOTaskQualityControl(id: $id, end_time_not_null: 1) {
      ...RecordedCheck @relay(mask: false)
    }
  }
`);

const historyQuery = graphql`
  query AppPermissionAndstoreNSOQualityControlQuery(
    $permissions: [ApiPermissionInput!]!
    $page: Int
    $limit: Int
    $code: String
    $store_id: [Int]
  ) {
    apiPermission(permissions: $permissions) {
      name
    }
    checks: storeNSOTaskQualityControl(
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
  query NsoQAQCHistoryDetailScreenQuery($id: Int!) {
    checks: storeNSOTaskQualityControl(id: $id) {
      ...StoreCheckDetail @relay(mask: false)
    }
  }
`;

export const newStoreTasksService: CheckService = {
  start,
  end,
  findEnded,
  historyQuery,
  detailQuery,
  ownQuestions: NSO_QAQC_CUSTOM,
};
