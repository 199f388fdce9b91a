import { graphql } from 'relay-runtime';

import { actions } from '@/store/actions';

import type { CheckKind } from '../CheckKind';
import { ticks } from '../ticks/ticks';

/** Accountants look at a store's money and papers. */
export const financeAudit: CheckKind = {
  title: 'Audit QAQC',
  slice: 'auditQaqc',
  marks: ticks,
  permission: 'startFinanceQualityControl',
  storeSearch: 'chooser',
  searchHint: 'Nhập mã QAQC cần tìm',
  rowsAPage: 10,
  historyQuery: graphql`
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
  `,
  detailQuery: graphql`
    query AuditQAQCHistoryDetailScreenQuery($id: Int!) {
      checks: financeQualityControl(id: $id) {
        ...StoreCheckDetail @relay(mask: false)
      }
    }
  `,
  opens: { run: actions.navAuditQAQCSurveyList, detail: actions.navAuditQAQCQaqcHistoryDetail },
};
