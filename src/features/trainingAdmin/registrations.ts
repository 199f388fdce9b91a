/*
 * Holds the one query for registrations that the lists share, with the type of its rows and a hook
 * that pages through them. Each caller names just the criteria it needs: the tabs send a filter
 * with a status, the search only an employee's name.
 */
import { graphql } from 'relay-runtime';

import type { StoreCourseRegistrationTrainingQuery } from '@/__generated__/StoreCourseRegistrationTrainingQuery.graphql';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import type { RowOf } from '@/store/kit/RowOf';

/**
 * Every variable may be left out. The row type is derived from the generated types of this query,
 * so a field has to be selected here before a card or a decision can read it.
 */
export const registrationsQuery = graphql`
  query StoreCourseRegistrationTrainingQuery(
    $page: Int
    $limit: Int
    $course: [Int]
    $attendee: [Int]
    $subject: [Int]
    $subject_level: [Int]
    $trainer_like: String
    $tracking_status: String
    $schedule_month: Int
    $employee_name_like: String
  ) {
    storeCourseRegistrationTraining(
      page: $page
      limit: $limit
      course: $course
      attendee: $attendee
      subject: $subject
      subject_level: $subject_level
      trainer_like: $trainer_like
      tracking_status: $tracking_status
      schedule_month: $schedule_month
      employee_name_like: $employee_name_like
    ) {
      db_id
      is_approved_supervisor
      mandatory_completion_date
      attendee {
        avatar
        name
        position
        employee_id
      }
      subject {
        name
        subjectLevel {
          name
        }
      }
      course {
        description
        min_attendee
        max_attendee
        location_id
        room_name
        start_time
        end_time
        storeCourseTrainers {
          name
          user {
            name
          }
        }
        storeCourseAttendees {
          user {
            avatar
            name
            position
            employee_id
          }
        }
      }
    }
  }
`;

/** An employee's registration for a class, as those who approve it see it. */
export type Registration = RowOf<StoreCourseRegistrationTrainingQuery, 'storeCourseRegistrationTraining'>;

/** What the registrations are asked for. */
type RegistrationSearch = Omit<StoreCourseRegistrationTrainingQuery['variables'], 'page' | 'limit'>;

/**
 * The page size comes in options and not among the criteria, whose type leaves out page and limit.
 * With skip a caller can hold the query back until it has something to ask for.
 */
export const useRegistrations = (search: RegistrationSearch, options: { limit: number; skip?: boolean }) =>
  usePagedQuery<StoreCourseRegistrationTrainingQuery>(registrationsQuery, search, options);
