import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { ChecklistRoutes } from './routes';

export const checklistExamples: RouteExamples<ChecklistRoutes> = {
  QaqcHistoryDetailScreen: { id: 1 },
  AuditQAQCHistoryDetailScreen: { id: 91 },
  AsmQAQCHistoryDetailScreen: { id: 31 },
  ASP_QAQC_HISTORY_DETAILT_SCREEN: { id: 61 },
  AUDIT_NSO_HISTORY_DETAILT_SCREEN: { id: 122 },
  NSO_QAQC_HISTORY_DETAILT_SCREEN: { id: 151 },
};
