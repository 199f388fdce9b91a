/*
 * Ties each approval screen's name to its params and to the code that loads it. RouteTable and the
 * examples are typed by the same interface, so a new screen needs an entry in ApprovalRoutes and a
 * loader under the same name.
 */
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ShiftCalendarFilterParams } from './FilterWorkingShiftCalendarScreen';
import type { SearchEmployeeSimpleParams } from './SearchEmployeeSimpleScreen';
import type { StaffDayParams } from './shifts/HistoryDetailWorkingShiftScreen';
import type { NoticedShiftParams } from './shifts/noticedShift';

export interface ApprovalRoutes {
  /**
   * Undefined stands for a screen that is opened without params.
   */
  WorkingShiftCalendarManagerScreen: undefined;
  FilterWorkingShiftCalendarScreen: ShiftCalendarFilterParams;
  SearchEmployeeSimpleScreen: SearchEmployeeSimpleParams;
  HistoryDetailWorkingShiftScreen: StaffDayParams;
  DetailWorkingShiftManagerScreen: NoticedShiftParams;
  DetailWorkingShiftScreen: NoticedShiftParams;
}

/**
 * Merges these routes into the store's RouteParams, so that their names and params are known there
 * without the store importing this feature.
 */
declare module '@/store/nav/RouteParams' {
  interface RouteParams extends ApprovalRoutes {}
}

/**
 * Each loader imports its module when called, so a screen's code isn't evaluated before it is
 * needed.
 */
export const approvalRoutes: RouteTable<ApprovalRoutes> = {
  WorkingShiftCalendarManagerScreen: async () =>
    (await import('./calendar/WorkingShiftCalendarManagerScreen')).WorkingShiftCalendarManagerScreen,
  FilterWorkingShiftCalendarScreen: async () =>
    (await import('./FilterWorkingShiftCalendarScreen')).FilterWorkingShiftCalendarScreen,
  SearchEmployeeSimpleScreen: async () =>
    (await import('./SearchEmployeeSimpleScreen')).SearchEmployeeSimpleScreen,
  HistoryDetailWorkingShiftScreen: async () =>
    (await import('./shifts/HistoryDetailWorkingShiftScreen')).HistoryDetailWorkingShiftScreen,
  DetailWorkingShiftManagerScreen: async () =>
    (await import('./shifts/DetailWorkingShiftManagerScreen')).DetailWorkingShiftManagerScreen,
  DetailWorkingShiftScreen: async () =>
    (await import('./shifts/DetailWorkingShiftScreen')).DetailWorkingShiftScreen,
};
