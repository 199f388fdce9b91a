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
  opens: { run: actions.navAsmQAQCSurveyList, detail: actions.navAsmQAQCQaqcHistoryDetail },
};
