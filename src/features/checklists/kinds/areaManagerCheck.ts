import { graphql } from 'relay-runtime';

import { GUIDE_ASM_QAQC } from '@/features/help/shared/guides/GUIDE_ASM_QAQC';
import { actions } from '@/store/actions';

import type { CheckKind } from '../CheckKind';
import { ticks } from '../ticks/ticks';

/** What area managers look at in their stores. */
export const areaManagerCheck: CheckKind = {
  title: 'Asm QAQC',
  guide: GUIDE_ASM_QAQC,
  slice: 'asmQaqc',
  marks: ticks,
  racks: 'shown',
  permission: 'startStoreASMQualityControl',
  storeSearch: 'single',
  searchHint: 'Nhập mã QAQC cần tìm',
  rowsAPage: 10,
  historyQuery: graphql`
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
  `,
  detailQuery: graphql`
    query AsmQAQCHistoryDetailScreenQuery($id: Int!) {
      checks: storeASMQualityControl(id: $id) {
        ...StoreCheckDetail @relay(mask: false)
      }
    }
  `,
  opens: { run: actions.navAsmQAQCSurveyList, detail: actions.navAsmQAQCQaqcHistoryDetail },
};
