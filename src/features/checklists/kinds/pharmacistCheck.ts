import { graphql } from 'relay-runtime';

import { actions } from '@/store/actions';
import { GUIDE_ASP_QAQC } from '@/features/help/shared/guides/GUIDE_ASP_QAQC';

import type { CheckKind } from '../CheckKind';
import { ticks } from '../ticks/ticks';

/** What regional pharmacists look at in their stores. */
export const pharmacistCheck: CheckKind = {
  title: 'Asp QAQC',
  guide: GUIDE_ASP_QAQC,
  slice: 'aspQaqc',
  marks: ticks,
  permission: 'startStoreASPQualityControl',
  storeSearch: 'none',
  searchHint: 'Nhập mã QAQC cần tìm',
  rowsAPage: 10,
  historyQuery: graphql`
    query AppPermissionAndstoreASPQualityControlQuery(
      $permissions: [ApiPermissionInput!]!
      $page: Int
      $limit: Int
      $code: String
      $store_id: [Int]
    ) {
      apiPermission(permissions: $permissions) {
        name
      }
      checks: storeASPQualityControl(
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
    query AspQAQCHistoryDetailScreenQuery($id: Int!) {
      checks: storeASPQualityControl(id: $id) {
        ...StoreCheckDetail @relay(mask: false)
      }
    }
  `,
  opens: {
    run: () => actions.navChangeScreen({ screenName: 'ASP_QAQC_SURVERY_LIST_SCREEN' }),
    detail: (check) => actions.navChangeScreen({ screenName: 'ASP_QAQC_HISTORY_DETAILT_SCREEN', ...check }),
  },
};
