import { GUIDE_QAQC } from '@/features/help/shared/guides/GUIDE_QAQC';
import { actions } from '@/store/actions';

import type { CheckKind } from '../CheckKind';
import { ticks } from '../ticks/ticks';

/** The chain's own quality check of a store. */
export const storeCheck: CheckKind = {
  title: 'QAQC',
  guide: GUIDE_QAQC,
  slice: 'qaqc',
  marks: ticks,
  racks: 'sent',
  permission: 'startStoreQualityControl',
  storeSearch: 'chooser',
  searchHint: 'Nhập mã QAQC cần tìm',
  rowsAPage: 20,
  sharesFilter: true,
  opens: { run: actions.navSurveyList, detail: actions.navQaqcHistoryDetail },
};
