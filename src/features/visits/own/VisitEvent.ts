import { graphql } from 'relay-runtime';

// Nothing imports this file either.

graphql`
  fragment VisitEvent on StoreUserWorkingShiftTracking {
    id
    db_id
    created_at
    status
    db_status
    user_agent
    store {
      id
      db_id
      name
      code
      address
      province
      district
    }
  }
`;
