import { graphql } from 'relay-runtime';

import type { CheckInCourseGraphqlTodayQuery } from '@/__generated__/CheckInCourseGraphqlTodayQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { Coordinates } from '@/data/location/getLocation';
import { ServiceError } from '@/data/ServiceError';
import type { RowOf } from '@/store/kit/RowOf';

const query = graphql`
  query CheckInCourseGraphqlTodayQuery($latitude: Float, $longitude: Float) {
    courses: storeCourse(today: 1, latitude: $latitude, longitude: $longitude) {
      ...AttendanceSelection @relay(mask: false)
    }
    currentCheckIn: storeCourse(current: 1) {
      ...AttendanceSelection @relay(mask: false)
    }
  }
`;

/** A class as its learner attends it. */
export type StoreCourse = RowOf<CheckInCourseGraphqlTodayQuery, 'courses'>;

export interface TodaysCourses {
  courses: readonly StoreCourse[];
  /** The one that the learner is in now. */
  current: StoreCourse | undefined;
}

/** The learner's classes of today near this place. */
export async function getListTodayCourse(place: Coordinates): Promise<TodaysCourses> {
  const { courses, currentCheckIn } = await runOperation<CheckInCourseGraphqlTodayQuery>(query, place);
  if (!courses || !currentCheckIn) throw new ServiceError();
  return { courses, current: currentCheckIn[0] };
}
