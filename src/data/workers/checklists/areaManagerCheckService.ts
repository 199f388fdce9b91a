import { graphql } from 'relay-runtime';

import type { EndedAsmCheckQuery } from '@/__generated__/EndedAsmCheckQuery.graphql';
import type { EndAsmQAQCMutation } from '@/__generated__/EndAsmQAQCMutation.graphql';
import type { startAsmQAQC } from '@/__generated__/startAsmQAQC.graphql';

import { postForField } from '../../graphql/postOperation';
import type { ChecklistService } from './runWorkers';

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

export const areaManagerCheckService: ChecklistService = { start, end, findEnded };
