import { graphql } from 'relay-runtime';

import { actions } from '@/store/actions';
import { GUIDE_NSO_QAQC } from '@/features/help/shared/guides/GUIDE_NSO_QAQC';

import type { CheckKind } from '../CheckKind';
import { ticksWithOwn } from '../ownCriteria/ticksWithOwn';

/** What has to be done before a new store opens. */
export const newStoreTasks: CheckKind = {
  title: 'Nso QAQC',
  guide: GUIDE_NSO_QAQC,
  slice: 'nsoQaqc',
  marks: ticksWithOwn,
  permission: 'startStoreNSOTaskQualityControl',
  storeSearch: 'none',
  searchHint: 'Nhập mã QAQC cần tìm',
  rowsAPage: 10,
  showsStart: true,
  historyQuery: graphql`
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
  `,
  detailQuery: graphql`
    query NsoQAQCHistoryDetailScreenQuery($id: Int!) {
      checks: storeNSOTaskQualityControl(id: $id) {
        ...StoreCheckDetail @relay(mask: false)
      }
    }
  `,
  opens: {
    run: () => actions.navChangeScreen({ screenName: 'NSO_QAQC_SURVEY_LIST_SCREEN' }),
    detail: (check) => actions.navChangeScreen({ screenName: 'NSO_QAQC_HISTORY_DETAILT_SCREEN', ...check }),
  },
};
