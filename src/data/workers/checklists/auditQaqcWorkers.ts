import { graphql } from 'relay-runtime';

import type { EndAuditQAQCMutation } from '@/__generated__/EndAuditQAQCMutation.graphql';
import type { startAuditQAQC } from '@/__generated__/startAuditQAQC.graphql';
import { financeAudit } from '@/store/checklists/runSlices';

import { postForField } from '../../graphql/postOperation';
import { runWorkers } from './runWorkers';

const start = postForField<startAuditQAQC>(graphql`
  mutation startAuditQAQC($store_id: Int!) {
    startFinanceQualityControl(store: $store_id) {
      db_id
      storeQualityControlRacks {
        db_id
        file_name
        file
      }
      storeQualityControlQuestions {
        db_id
        name
        category_id
        storeQualityControlCategory {
          name
        }
      }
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
      storeQualityControlQuestions {
        name
        category_id
        storeQualityControlCategory {
          name
        }
      }
    }
  }
`);

export const auditQaqcWorkers = runWorkers(financeAudit.common, { start, end });
