import type { RouteTable } from '@/navigation/ScreenLoader';

import type { DetailCourseParams } from './courses/DetailCourseScreen';
import type { FilterCourseParams } from './courses/FilterCourseScreen';
import type { ListAllCourseParams } from './courses/ListAllCourseScreen';
import type { RatingCourseParams } from './courses/RatingCourseScreen';

export interface TrainingRoutes {
  ListCourseTodayScreen: undefined;
  DetailCourseScreen: DetailCourseParams;
  ListAllCourseScreen: ListAllCourseParams;
  FilterCourseScreen: FilterCourseParams;
  RatingCourseScreen: RatingCourseParams;
  PROFILE_TRAIN_SCREEN: undefined;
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
};
