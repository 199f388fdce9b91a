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
  opens: { run: actions.navAuditQAQCSurveyList, detail: actions.navAuditQAQCQaqcHistoryDetail },
};
