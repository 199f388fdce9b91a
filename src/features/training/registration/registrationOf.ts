import { graphql } from 'relay-runtime';

import type { DetailTrainingRegisterScreenQuery } from '@/__generated__/DetailTrainingRegisterScreenQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';

const query = graphql`
  query DetailTrainingRegisterScreenQuery($id: Int, $course_id: Int, $latitude: Float, $longitude: Float) {
    storeCourseSubjectUser(id: $id) {
      ...SubjectRow @relay(mask: false)
      course {
        ...CourseRow @relay(mask: false)
        attendees_count
        max_attendee
      }
    }
    storeCourse(id: $course_id, latitude: $latitude, longitude: $longitude) {
      ...AttendanceSelection @relay(mask: false)
    }
  }
`;

/** One registration, and its class as the learner attends it: none before it is approved. */
export async function registrationOf(variables: DetailTrainingRegisterScreenQuery['variables']) {
  const answer = await runOperation<DetailTrainingRegisterScreenQuery>(query, variables);
  const registration = answer.storeCourseSubjectUser?.[0];
  const course_id = registration?.course?.db_id;
  const attended = answer.storeCourse?.find(({ db_id }) => db_id === course_id);
  // Without the class, the service tells of others too, and not of all.
  if (!attended && course_id && !variables.course_id) return registrationOf({ ...variables, course_id });
  return { registration, attended };
}
