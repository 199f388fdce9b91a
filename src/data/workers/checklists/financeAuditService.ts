import { graphql } from 'relay-runtime';

import type { EndedFinanceCheckQuery } from '@/__generated__/EndedFinanceCheckQuery.graphql';
import type { EndAuditQAQCMutation } from '@/__generated__/EndAuditQAQCMutation.graphql';
import type { startAuditQAQC } from '@/__generated__/startAuditQAQC.graphql';

import { postForField } from '../../graphql/postOperation';
import type { CheckService } from './CheckService';

const start = postForField<startAuditQAQC>(graphql`
  mutation startAuditQAQC($store_id: Int!) {
    startFinanceQualityControl(store: $store_id) {
      ...StartedCheck @relay(mask: false)
    }
  }
`);

const end = postForField<EndAuditQAQCMutation>(graphql`
  mutation EndAuditQAQCMutation(
    $store: Int!
    $check_id: Int!
    $questions: [StoreQualityControlCheckItemInput!]
    $racks: [StoreQualityControlCheckItemInput!]
    $description: String
  ) {
    endFinanceQualityControl(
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

const findEnded = postForField<EndedFinanceCheckQuery>(graphql`
  query EndedFinanceCheckQuery($id: Int!) {
    financeQualityControl(id: $id, end_time_not_null: 1) {
      ...RecordedCheck @relay(mask: false)
    }
  }
`);

const historyQuery = graphql`
  query AppPermissionAndFinanceQualityControlQuery(
    $permissions: [ApiPermissionInput!]!
    $page: Int
    $limit: Int
    $code: String
    $store_id: [Int]
  ) {
    apiPermission(permissions: $permissions) {
      name
    }
    checks: financeQualityControl(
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
  query AuditQAQCHistoryDetailScreenQuery($id: Int!) {
    checks: financeQualityControl(id: $id) {
      ...StoreCheckDetail @relay(mask: false)
    }
  }
`;

export const financeAuditService: CheckService = { start, end, findEnded, historyQuery, detailQuery };
