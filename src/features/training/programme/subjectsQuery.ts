import { graphql } from 'relay-runtime';

import type { StoreCourseSubjectUserQuery } from '@/__generated__/StoreCourseSubjectUserQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

/** The subjects that the employee has to learn: those of a programme, or those with a registration. */
export const subjectsQuery = graphql`
  query StoreCourseSubjectUserQuery(
    $limit: Int
    $page: Int
    $tracking_status: String
    $subject_name: String
    $filter_approved_by: [Int!]
    $group_id: Int
    $status: [Int!]
  ) {
    storeCourseSubjectUser(
      limit: $limit
      page: $page
      tracking_status: $tracking_status
      subject_name: $subject_name
      filter_approved_by: $filter_approved_by
      group_id: $group_id
      status: $status
    ) {
      ...SubjectRow @relay(mask: false)
      course {
        ...CourseRow @relay(mask: false)
      }
      course_attendee {
        storeCourseTrackings {
          db_status
        }
      }
    }
  }
`;

/** A subject of the employee's, with the latest registration for it. */
export type SubjectUser = RowOf<StoreCourseSubjectUserQuery, 'storeCourseSubjectUser'>;

/** What is needed to register for a class of a subject. */
export type SubjectToTrain = Pick<
  SubjectUser,
  'db_id' | 'mandatory' | 'mandatory_completion_date' | 'courses_count' | 'subject'
>;
