import { graphql } from 'relay-runtime';

import type { EndedFinanceCheckQuery } from '@/__generated__/EndedFinanceCheckQuery.graphql';
import type { EndAuditQAQCMutation } from '@/__generated__/EndAuditQAQCMutation.graphql';
import type { startAuditQAQC } from '@/__generated__/startAuditQAQC.graphql';

import { postForField } from '../../graphql/postOperation';
import type { ChecklistService } from './runWorkers';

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

export const financeAuditService: ChecklistService = { start, end, findEnded };
