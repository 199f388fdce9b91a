import { graphql } from 'relay-runtime';

// Nothing imports this file: it tells every query of subjects what the cards draw of the class.

graphql`
  fragment CourseRow on StoreCourseV2 {
    db_id
    type
    description
    start_time
    end_time
    location_id
    room_id
    room_name
    locationTraining {
      name
    }
    storeCourseTrainers {
      db_id
      name
      user {
        db_id
        name
      }
    }
  }
`;
