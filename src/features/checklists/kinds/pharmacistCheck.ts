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
  opens: {
    run: () => actions.navChangeScreen({ screenName: 'ASP_QAQC_SURVERY_LIST_SCREEN' }),
    detail: (check) => actions.navChangeScreen({ screenName: 'ASP_QAQC_HISTORY_DETAILT_SCREEN', ...check }),
  },
};
