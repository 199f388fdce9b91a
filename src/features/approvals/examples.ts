/*
 * Gives sample params for the approval routes that take some, with callbacks that do nothing.
 */
import type { RouteExamples, RouteUsers } from '@/navigation/ScreenLoader';

import type { ApprovalRoutes } from './routes';

export const approvalExamples: RouteExamples<ApprovalRoutes> = {
  FilterWorkingShiftCalendarScreen: { onFilter: () => {} },
  SearchEmployeeSimpleScreen: { onSelectEmployee: () => {} },
  HistoryDetailWorkingShiftScreen: { date: { dateString: '2026-03-03' } },
  DetailWorkingShiftManagerScreen: { db_id: 6099 },
  DetailWorkingShiftScreen: { db_id: 1099 },
};

/**
 * Names the one route here that belongs to an employee and not to a manager.
 */
export const usedBy: RouteUsers<ApprovalRoutes> = { DetailWorkingShiftScreen: 'pharmacist' };
