import type { RouteTable } from '@/navigation/ScreenLoader';
import { screenOf } from '@/navigation/screenOf';

import type { CheckDetailParams } from './CheckKind';

/** Home tells a history when the last check was made; what is too old by then goes away. */
interface HistoryParams {
  checkDate?: string | null;
}

export interface ChecklistRoutes {
  HistoryQAQCScreen: HistoryParams | undefined;
  SurveysScreen: undefined;
  QaqcHistoryDetailScreen: CheckDetailParams;

  AuditQAQCHistoryScreen: HistoryParams | undefined;
  AuditQAQCSurveyListScreen: undefined;
  AuditQAQCHistoryDetailScreen: CheckDetailParams;

  AsmQAQCHistoryScreen: HistoryParams | undefined;
  AsmQAQCSurveyListScreen: undefined;
  AsmQAQCHistoryDetailScreen: CheckDetailParams;

  ASP_QAQC_HISTORY_SCREEN: HistoryParams | undefined;
  ASP_QAQC_SURVERY_LIST_SCREEN: undefined;
  ASP_QAQC_HISTORY_DETAILT_SCREEN: CheckDetailParams;

  AUDIT_NSO_HISTORY_SCREEN: undefined;
  AUDIT_NSO_HISTORY_SURVERY_SCREEN: undefined;
  AUDIT_NSO_HISTORY_DETAILT_SCREEN: CheckDetailParams;

  NSO_QAQC_HISTORY_SCREEN: HistoryParams | undefined;
  NSO_QAQC_SURVEY_LIST_SCREEN: undefined;
  NSO_QAQC_HISTORY_DETAILT_SCREEN: CheckDetailParams;

  // Nothing in the app leads to it.
  QaqcTabScreen: undefined;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ChecklistRoutes {}
}

const storeCheck = async () => (await import('./kinds/storeCheck')).storeCheck;
const financeAudit = async () => (await import('./kinds/financeAudit')).financeAudit;
const areaManagerCheck = async () => (await import('./kinds/areaManagerCheck')).areaManagerCheck;
const pharmacistCheck = async () => (await import('./kinds/pharmacistCheck')).pharmacistCheck;
const newStoreAudit = async () => (await import('./kinds/newStoreAudit')).newStoreAudit;
const newStoreTasks = async () => (await import('./kinds/newStoreTasks')).newStoreTasks;

const history = screenOf(async () => (await import('./history/CheckHistory')).CheckHistory);
const run = screenOf(async () => (await import('./run/CheckRun')).CheckRun);
const detail = screenOf(async () => (await import('./detail/CheckDetail')).CheckDetail);

export const checklistRoutes: RouteTable<ChecklistRoutes> = {
  HistoryQAQCScreen: history(storeCheck),
  SurveysScreen: run(storeCheck),
  QaqcHistoryDetailScreen: detail(storeCheck),

  AuditQAQCHistoryScreen: history(financeAudit),
  AuditQAQCSurveyListScreen: run(financeAudit),
  AuditQAQCHistoryDetailScreen: detail(financeAudit),

  AsmQAQCHistoryScreen: history(areaManagerCheck),
  AsmQAQCSurveyListScreen: run(areaManagerCheck),
  AsmQAQCHistoryDetailScreen: detail(areaManagerCheck),

  ASP_QAQC_HISTORY_SCREEN: history(pharmacistCheck),
  ASP_QAQC_SURVERY_LIST_SCREEN: run(pharmacistCheck),
  ASP_QAQC_HISTORY_DETAILT_SCREEN: detail(pharmacistCheck),

  AUDIT_NSO_HISTORY_SCREEN: history(newStoreAudit),
  AUDIT_NSO_HISTORY_SURVERY_SCREEN: run(newStoreAudit),
  AUDIT_NSO_HISTORY_DETAILT_SCREEN: detail(newStoreAudit),

  NSO_QAQC_HISTORY_SCREEN: history(newStoreTasks),
  NSO_QAQC_SURVEY_LIST_SCREEN: run(newStoreTasks),
  NSO_QAQC_HISTORY_DETAILT_SCREEN: detail(newStoreTasks),

  // Nothing opens this one.
  QaqcTabScreen: async () => (await import('./history/QaqcTabScreen')).QaqcTabScreen,
};
