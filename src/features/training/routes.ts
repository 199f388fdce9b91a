import type { RouteTable } from '@/navigation/ScreenLoader';

import type { DetailCourseParams } from './courses/DetailCourseScreen';
import type { FilterCourseParams } from './courses/FilterCourseScreen';
import type { ListAllCourseParams } from './courses/ListAllCourseScreen';
import type { RatingCourseParams } from './courses/RatingCourseScreen';
import type { ClassTrainingOpenParams } from './registration/ClassTrainingOpenScreen';
import type { DetailConfirmTrainingParams } from './registration/DetailConfirmTrainingScreen';
import type { DetailTrainingRegisterParams } from './registration/DetailTrainingRegisterScreen';
import type { DetailLessonParams } from './route/DetailLessonScreen';
import type { FilterSubjectParams } from './route/FilterSubjectScreen';
import type { SubjectsOfLevelParams } from './route/TabSubjectOfLevelScreen';

export interface TrainingRoutes {
  ListCourseTodayScreen: undefined;
  DetailCourseScreen: DetailCourseParams;
  ListAllCourseScreen: ListAllCourseParams;
  FilterCourseScreen: FilterCourseParams;
  RatingCourseScreen: RatingCourseParams;
  PROFILE_TRAIN_SCREEN: undefined;
  TabTrainingRegisterScreen: undefined;
  ClassTrainingOpenScreen: ClassTrainingOpenParams;
  DetailConfirmTrainingScreen: DetailConfirmTrainingParams;
  DetailTrainingRegisterScreen: DetailTrainingRegisterParams;
  TrainingRegisterScheduleScreen: undefined;
  TrainingRegisterScheduleNewScreen: undefined;
  LIST_LEVEL_TRANING_SCREEN: undefined;
  TAB_SUBJECT_OF_LEVEL_SCREEN: SubjectsOfLevelParams;
  FILTER_COURSE_TRAINING_ROUTE_SCREEN: FilterSubjectParams;
  DETAIL_LESSON_SCREEN: DetailLessonParams;
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends TrainingRoutes {}
}

export const trainingRoutes: RouteTable<TrainingRoutes> = {
  ListCourseTodayScreen: async () => (await import('./courses/ListCourseTodayScreen')).ListCourseTodayScreen,
  DetailCourseScreen: async () => (await import('./courses/DetailCourseScreen')).DetailCourseScreen,
  ListAllCourseScreen: async () => (await import('./courses/ListAllCourseScreen')).ListAllCourseScreen,
  FilterCourseScreen: async () => (await import('./courses/FilterCourseScreen')).FilterCourseScreen,
  RatingCourseScreen: async () => (await import('./courses/RatingCourseScreen')).RatingCourseScreen,
  PROFILE_TRAIN_SCREEN: async () => (await import('./courses/ProfileTrainScreen')).ProfileTrainScreen,
  TabTrainingRegisterScreen: async () =>
    (await import('./programme/TabTrainingRegisterScreen')).TabTrainingRegisterScreen,
  ClassTrainingOpenScreen: async () =>
    (await import('./registration/ClassTrainingOpenScreen')).ClassTrainingOpenScreen,
  DetailConfirmTrainingScreen: async () =>
    (await import('./registration/DetailConfirmTrainingScreen')).DetailConfirmTrainingScreen,
  DetailTrainingRegisterScreen: async () =>
    (await import('./registration/DetailTrainingRegisterScreen')).DetailTrainingRegisterScreen,
  TrainingRegisterScheduleScreen: async () =>
    (await import('./schedule/TrainingRegisterScheduleScreen')).TrainingRegisterScheduleScreen,
  TrainingRegisterScheduleNewScreen: async () =>
    (await import('./schedule/TrainingRegisterScheduleNewScreen')).TrainingRegisterScheduleNewScreen,
  LIST_LEVEL_TRANING_SCREEN: async () =>
    (await import('./route/ListLevelTraningScreen')).ListLevelTraningScreen,
  TAB_SUBJECT_OF_LEVEL_SCREEN: async () =>
    (await import('./route/TabSubjectOfLevelScreen')).TabSubjectOfLevelScreen,
  FILTER_COURSE_TRAINING_ROUTE_SCREEN: async () =>
    (await import('./route/FilterSubjectScreen')).FilterSubjectScreen,
  DETAIL_LESSON_SCREEN: async () => (await import('./route/DetailLessonScreen')).DetailLessonScreen,
};
