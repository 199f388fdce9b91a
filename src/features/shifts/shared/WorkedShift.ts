import { graphql } from 'relay-runtime';

// Nothing imports this file: the compiler puts its fragment into the documents of those who ask for whole shifts.

graphql`
  fragment WorkedShift on StoreUserWorkingShift {
    ...ShiftRow @relay(mask: false)
    storeWorkingShift {
      db_id
      type
    }
    user {
      db_id
      name
      employee_id
    }
    storeUserWorkingShiftTrackings {
      status
      db_status
      created_at
    }
    apiPermissions
  }
`;
