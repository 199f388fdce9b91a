/*
 * Ties the names of the training administration's screens to their params and to the code that
 * loads them. The params are imported as types only, which vanish at build time, so this table
 * pulls in no screen by itself. A screen's module is imported when its loader is called.
 */
import type { RouteTable } from '@/navigation/ScreenLoader';

import type { ConfirmTrainingParams } from './decision/ConfirmTrainingRegisterScreen';
import type { ConfirmedTrainingParams } from './decision/DetailTrainingIsConfirmedScreen';
import type { FilterPickerParams } from './filter/FilterPicker';
import type { TrainingAdminFilterParams } from './filter/TrainingAdminFilterScreen';
import type { ConfirmListParams } from './lists/ConfirmListTrainingScreen';
import type { SearchTrainingParams } from './lists/SearchTrainingRegsiterScreen';

/**
 * A screen that allows undefined can be opened without params; the others need theirs. A name
 * added here needs a loader in the table below.
 */
export interface TrainingAdminRoutes {
  TabTrainingCourseScreen: undefined;
  SearchTrainingRegsiterScreen: SearchTrainingParams | undefined;
  ConfirmListTrainingScreen: ConfirmListParams | undefined;
  ConfirmTrainingRegisterScreen: ConfirmTrainingParams;
  DetailTrainingIsConfirmedScreen: ConfirmedTrainingParams;
  ScheduleTrainingCourcesScreen: undefined;

  TrainingAdminFilterScreen: TrainingAdminFilterParams;
  /**
   * The pickers must share one type of params, because FilterPicker reads them all under the name
   * of this screen.
   */
  SubjectFilterScreen: FilterPickerParams;
  SubjectLevelFilterScreen: FilterPickerParams;
  CoursesFilterScreen: FilterPickerParams;
  StoreCourseAttendeesFilterScreen: FilterPickerParams;
  StoreCourseTrainersFilterScreen: FilterPickerParams;
}

/**
 * Merges these screens into the app's own RouteParams, which makes their names and params known
 * wherever that interface is used. The body is empty as the members come from the extended
 * interface.
 */
declare module '@/store/nav/RouteParams' {
  interface RouteParams extends TrainingAdminRoutes {}
}

/**
 * The pickers live in one module, so they share one import; once it is loaded, further calls get
 * the same module.
 */
const pickers = () => import('./filter/pickerScreens');

/**
 * Each loader awaits its module and returns the screen itself, not the module. The type asks for a
 * loader for every name in TrainingAdminRoutes, so one that is forgotten does not compile.
 */
export const trainingAdminRoutes: RouteTable<TrainingAdminRoutes> = {
  TabTrainingCourseScreen: async () =>
    (await import('./lists/TabTrainingCourseScreen')).TabTrainingCourseScreen,
  SearchTrainingRegsiterScreen: async () =>
    (await import('./lists/SearchTrainingRegsiterScreen')).SearchTrainingRegsiterScreen,
  ConfirmListTrainingScreen: async () =>
    (await import('./lists/ConfirmListTrainingScreen')).ConfirmListTrainingScreen,
  ConfirmTrainingRegisterScreen: async () =>
    (await import('./decision/ConfirmTrainingRegisterScreen')).ConfirmTrainingRegisterScreen,
  DetailTrainingIsConfirmedScreen: async () =>
    (await import('./decision/DetailTrainingIsConfirmedScreen')).DetailTrainingIsConfirmedScreen,
  ScheduleTrainingCourcesScreen: async () =>
    (await import('./schedule/ScheduleTrainingCourcesScreen')).ScheduleTrainingCourcesScreen,

  TrainingAdminFilterScreen: async () =>
    (await import('./filter/TrainingAdminFilterScreen')).TrainingAdminFilterScreen,
  SubjectFilterScreen: async () => (await pickers()).SubjectFilterScreen,
  SubjectLevelFilterScreen: async () => (await pickers()).SubjectLevelFilterScreen,
  CoursesFilterScreen: async () => (await pickers()).CoursesFilterScreen,
  StoreCourseAttendeesFilterScreen: async () => (await pickers()).StoreCourseAttendeesFilterScreen,

  // Nothing opens this one.
  StoreCourseTrainersFilterScreen: async () => (await pickers()).StoreCourseTrainersFilterScreen,
};
