import { graphql } from 'relay-runtime';

import type { EndedNsoCheckQuery } from '@/__generated__/EndedNsoCheckQuery.graphql';
import type { EndAuditNSOMutation } from '@/__generated__/EndAuditNSOMutation.graphql';
import type { startAuditNSO } from '@/__generated__/startAuditNSO.graphql';

import { postForField } from '../../graphql/postOperation';
import type { CheckService } from './CheckService';

const start = postForField<startAuditNSO>(graphql`
  mutation startAuditNSO($store_id: Int!) {
    startStoreNSOQualityControl(store: $store_id) {
      ...StartedCheck @relay(mask: false)
      storeQualityControlQuestions {
        id
        code
        point
      }
    }
  }
`);

const end = postForField<EndAuditNSOMutation>(graphql`
  mutation EndAuditNSOMutation(
    $store: Int!
    $check_id: Int!
    $questions: [StoreQualityControlCheckItemInput!]
    $racks: [StoreQualityControlCheckItemInput!]
    $description: String
  ) {
    endStoreNSOQualityControl(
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

const findEnded = postForField<EndedNsoCheckQuery>(graphql`
  query EndedNsoCheckQuery($id: Int!) {
    storeNSOQualityControl(id: $id, end_time_not_null: 1) {
      ...RecordedCheck @relay(mask: false)
    }
  }
`);

const historyQuery = graphql`
  query StoreNSOQualityControlQuery($limit: Int, $page: Int, $code: String, $store_id: [Int]) {
    checks: storeNSOQualityControl(limit: $limit, page: $page, code: $code, store_id: $store_id) {
      ...StoreCheckRow @relay(mask: false)
    }
  }
`;

const detailQuery = graphql`
  query getStoreNSOQualityControlByIDQuery($id: Int!) {
    checks: storeNSOQualityControl(id: $id) {
      ...StoreCheckDetail @relay(mask: false)
    }
  }
`;

export const newStoreAuditService: CheckService = { start, end, findEnded, historyQuery, detailQuery };
