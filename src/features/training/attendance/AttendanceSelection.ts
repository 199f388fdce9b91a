import { graphql } from 'relay-runtime';

// Nothing imports this file: it tells every query of a class what the attendance screens draw and hand on.

graphql`
  fragment AttendanceSelection on StoreCourse {
    db_id
    description
    location_id
    room_id
    start_time
    end_time
    note
    type
    min_attendee
    max_attendee
    storeCourseAttendee {
      id
      rate
      status
      checked_in_at
      checked_out_at
      tracking_status
      reason
      comment
    }
    storeCourseTrainers {
      name
      user {
        name
        avatar
      }
    }
    apiPermissions
  }
`;
