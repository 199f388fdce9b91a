import dayjs from 'dayjs';
import { graphql } from 'relay-runtime';

import type { CheckInCourseGraphqlTodayQuery } from '@/__generated__/CheckInCourseGraphqlTodayQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import type { Coordinates } from '@/data/location/getLocation';
import { ServiceError } from '@/data/ServiceError';
import type { RowOf } from '@/store/kit/RowOf';

const query = graphql`
  query CheckInCourseGraphqlTodayQuery(
    $latitude: Float!
    $longitude: Float!
    $week_ago: String
    $morning: String
    $night: String
  ) {
    courses: storeCourse(
      latitude: $latitude
      longitude: $longitude
      date_greater_than_equal: $morning
      date_less_than_equal: $night
    ) {
      ...AttendanceSelection @relay(mask: false)
    }
    currentCheckIn: storeCourse(date_greater_than_equal: $week_ago, date_less_than_equal: $night) {
      ...AttendanceSelection @relay(mask: false)
    }
  }
`;

/** A class as its learner attends it. */
export type StoreCourse = RowOf<CheckInCourseGraphqlTodayQuery, 'courses'>;

export interface TodaysCourses {
  courses: readonly StoreCourse[];
  /** The one that the learner is in now, or has forgotten to check out of. */
  current: StoreCourse | undefined;
}

const cameAt = ({ storeCourseAttendee }: StoreCourse) => storeCourseAttendee?.checked_in_at ?? '';

/** The learner's classes of today near this place. */
export async function getListTodayCourse(place: Coordinates): Promise<TodaysCourses> {
  const morning = dayjs().startOf('day');
  const { courses, currentCheckIn } = await runOperation<CheckInCourseGraphqlTodayQuery>(query, {
    ...place,
    week_ago: morning.subtract(7, 'day').toISOString(),
    morning: morning.toISOString(),
    night: morning.endOf('day').toISOString(),
  });
  if (!courses || !currentCheckIn) throw new ServiceError();
  const [current] = currentCheckIn
    .filter(({ storeCourseAttendee }) => storeCourseAttendee?.tracking_status === 'Checked In')
    .sort((one, other) => cameAt(other).localeCompare(cameAt(one)));
  return { courses, current };
}
