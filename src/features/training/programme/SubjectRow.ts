import { graphql } from 'relay-runtime';

// Nothing imports this file: it tells every query of subjects what the cards and the screens behind them read.

graphql`
  fragment SubjectRow on StoreCourseSubjectUser {
    db_id
    mandatory
    mandatory_completion_date
    courses_count
    course_attendee_id
    status
    subject {
      db_id
      name
      group_id
      subjectLevel {
        db_id
        name
      }
    }
  }
`;
