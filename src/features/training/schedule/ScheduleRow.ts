import { graphql } from 'relay-runtime';

// Nothing imports this file: it tells both timetables what their cards draw.

graphql`
  fragment ScheduleRow on StoreCourseSubjectUser {
    db_id
    mandatory
    is_completed
    mandatory_completion_date
    course_attendee_id
    tracking_status
    subject {
      db_id
      id
      code
      name
      subjectLevel {
        name
      }
    }
    course {
      ...CourseRow @relay(mask: false)
    }
  }
`;
