import { graphql } from 'relay-runtime';

import type { EndedStoreCheckQuery } from '@/__generated__/EndedStoreCheckQuery.graphql';
import type { EndQAQCMutation } from '@/__generated__/EndQAQCMutation.graphql';
import type { startQAQC } from '@/__generated__/startQAQC.graphql';

import { postForField } from '../../graphql/postOperation';
import type { ChecklistService } from './runWorkers';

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

export const storeCheckService: ChecklistService = { start, end, findEnded };
