import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts its fragment into the documents of those who ask for shifts.

graphql`
  fragment ShiftRow on StoreUserWorkingShift {
    working_date
    db_id
    status
    db_status
    shift_rest_time
    store {
      code
      address
      district
    }
    total_working_time
    storeWorkingShift {
      start_time
      end_time
      name
    }
  }
`;
