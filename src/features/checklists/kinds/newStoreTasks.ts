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
  opens: {
    run: () => actions.navChangeScreen({ screenName: 'NSO_QAQC_SURVEY_LIST_SCREEN' }),
    detail: (check) => actions.navChangeScreen({ screenName: 'NSO_QAQC_HISTORY_DETAILT_SCREEN', ...check }),
  },
};
